export const checkin_flow = {
  clinic_checkin: {
    options: {
      not_planning_visit: 'No, it was unnecessary',
      planning_visit: 'No, but still planning to',
      visited_clinic: 'Yes',
    },
    subtitle: 'Tell us how it went after {{vetName}}’s recommendation to visit a clinic',
    title: 'Did you get {{animalName}} to a clinic?',
  },
  feedback_screen: {
    cancel_button: 'Cancel',
    feedback_received: 'Feedback received',
    feedback_received_subtitle: 'We appreciate it',
    feedback_required: 'Text is required',
    input_title: 'What’s on your mind?',
    send_button: 'Send feedback',
    title: 'Share feedback',
  },
  further_recommendations: {
    articles: {
      subtitle: 'Read our latest vet tips',
      title: 'Articles and tips ',
    },
    food: {
      subtitle: 'Developed by our vets',
      title: 'Quilmar Food',
    },
    go_home: 'Go to home screen',
    offers: {
      subtitle: 'Check out the latest discounts',
      title: 'Special offers in our shop',
    },
    title: 'Further recommendations for you',
  },
  general_checkin: {
    options: {
      improved: 'Symptoms have improved',
      still_present: 'Symptoms are still present',
      worsened: 'Symptoms have worsened',
    },
    subtitle:
      'We wanted to check how {{animalName}} is doing since the last appointment ({{bookingDatetime}} with {{vetName}}).',
    title: 'How is everything going?',
  },
  more_assistance: {
    confirm: {
      description:
        'You can book a follow-up from the case tab any time you need to check in with our vets about this case.',
      title: 'No worries!',
    },
    description:
      'Our vets are available to help. If you need, you can book a follow-up booking already. You can also wait for now if you think {{animalName}} is on the mend.',
    improved_symptoms: {
      description: 'Our vets are ready to help whenever you need support.',
      new_description:
        'Great to hear that {{animalName}} is doing better. \u2028Our vets are ready to help whenever you need support.',
      title: 'Do you need more assistance?',
    },
    need_extra_support: {
      subtitle: 'If you need further guidance on caring for {{animalName}}, we’re here to help.',
      title: 'Need extra support from us?',
    },
    need_more_help: {
      description: 'Know that we’re here whenever you need us. For now, we wish you luck.',
      title: 'Need more help?',
    },
    title: 'Do you need more assistance?',
  },
  options: {
    all_good: 'All good now',
    ask_me_again: 'Ask me again in 3 days',
    follow_up: 'Book follow-up',
    issues_resolved: 'Issues have resolved',
    remind: 'Remind me in 3 days',
    wait: 'Wait and see',
  },
  pills: {
    covered: 'Covered',
  },
  reminder_confirmation: 'We’ll send you a reminder',
  symptoms_improved: {
    subtitle: 'If you do need any help on this case, you can book a follow-up appointment from the case details.',
    title: 'Great to hear {{animalName}} is doing better',
    view_case: 'View case',
  },
  ten_day_checkin: {
    csat: {
      close_button: 'Close',
      satisfied: 'Very satisfied',
      skip: 'Skip',
      submitted_primary_button: 'Share feedback',
      submitted_subtitle: 'Want to give more details about your experience? Feel free to share your feedback.',
      submitted_title: 'Thank you!',
      subtitle:
        'Now that your case is resolved, we’d love to hear how things went. How satisfied are you with the support and guidance you received?',
      title: 'How was your experience?',
      unsatisfied: 'Very unsatisfied',
    },
    options: {
      fully_recovered: 'Fully recovered',
      gotten_worse: 'Gotten worse',
      showing_symptoms: 'Still showing symptoms',
    },
    subtitle: 'Let us know if {{animalName}} is in good health, so that we can resolve the case.',
    title: 'How is {{animalName}} now?',
  },
  worsened: {
    description:
      'Book a follow-up to speak with our vet team. The vet will take all the information from the case into account.',
    title: 'We’re ready to help',
  },
} as const

/**
 * Holds the British English wording for pet health self-checks: body condition, dental checks for
 * cats and dogs, weight tracking and their home cards. Values in double braces stay in the strings
 * as placeholders for the caller to fill, so with petName "Bella" a card title reads "Is Bella in
 * shape?". Their names differ by text: home cards take petName, while results and welcome texts
 * take animalName, so renaming one here breaks its caller. The cat and dog dental trees share the
 * same keys and differ only in wording. Step counts (4 for body condition, 5 for dental) are plain
 * text and must follow the real flow.
 */
export const animal_health = {
  all_health_assessments_screen: {
    title: 'Health self-checks for {{petName}}',
  },
  animal_health_assessments_screen: {
    not_available: 'Not available right now, please check back soon',
  },
  animal_health_assessments_section: {
    body_condition: {
      last_result: {
        healthy_weight: 'Healthy weight',
        overweight: 'Overweight',
        underweight: 'Underweight',
      },
    },
    check_again: 'Update now',
    check_now: 'Start task',
    dental_assessment_cat: {
      last_result: {
        early_signs: 'Early signs',
        healthy: 'Healthy',
        needs_attention: 'Needs attention',
      },
    },
    dental_assessment_dog: {
      last_result: {
        early_signs: 'Early signs',
        healthy: 'Healthy',
        needs_attention: 'Needs attention',
      },
    },
    review_result: 'Check again',
    section_title: 'Health self-checks',
  },
  body_condition: {
    check_again: 'Retake',
    evaluation: {
      headers: {
        advice: 'Advice',
        recommendations: 'Recommendations',
        result: 'Result',
        result_with_last_performed_at: 'Result from {{date}}',
      },
      healthy_weight: {
        result: {
          description: 'Based on your answers, {{animalName}} is neither too thin nor too heavy.',
          explanation:
            'Well done! Keep up the measured meals and daily exercise, and repeat this self-check now and then. Talk to a vet if the weight changes without a clear reason.',
          subtitle: 'Maintenance',
          title: '{{animalName}} has a healthy weight!',
        },
      },
      loading: 'Preparing your result',
      overweight: {
        advice: {
          book_consultation_advice: 'Ask a vet for a safe weight-loss plan that suits your {{animalType}}.',
          control_feed_advice: 'Measure out every meal and cut down on treats, but never put your pet on a crash diet.',
          encourage_activity_advice:
            'Help your {{animalType}} to move a little more every day through play and exercise.',
          title: 'Things to think about',
          track_weight_advice:
            'Weigh your {{animalType}} every two weeks to check that the weight goes down slowly and steadily.',
        },
        result: {
          description: 'Based on your answers, {{animalName}} seems to be overweight.',
          explanation:
            'Most pets gain weight because they eat more than they burn off: large portions, too many treats or too little exercise. Neutering, age and some illnesses can play a part too. Extra weight is hard on the joints and the heart, so it’s worth acting early.',
          subtitle: 'Causes',
          title: 'Overweight',
        },
      },
      recommendations: {
        book_consultation_recommendation: 'Book a video call with a vet',
        explore_food_recommendation: 'Explore our specialist food range',
        read_guide_recommendation: 'Read our {{animalType}} weight management guide',
        record_weight_recommendation: 'Record your {{animalType}}’s current weight',
        title: 'What you can do next',
      },
      underweight: {
        advice: {
          book_consultation_advice:
            'Talk to a vet about the cause, and do so today if your pet has stopped eating or seems unwell.',
          small_frequent_meals_advice: 'Offer several small meals of complete pet food, spread over the day.',
          title: 'Things to think about',
          track_weight_advice: 'Weigh your pet once a week to see if the weight is going up.',
        },
        result: {
          description: 'Based on your answers, {{animalName}} seems to be underweight.',
          explanation:
            'Too little or unsuitable food, stress, worms, sore teeth or an illness can all make a pet too thin. If yours is losing weight and you don’t know why, have a vet look into it.',
          subtitle: 'Causes',
          title: 'Underweight',
        },
      },
    },
    go_home: 'Go to Home',
    home_card: {
      assessment_type: 'Body Condition Score',
      cta: 'Check now',
      description: "Find out if {{petName}}'s body condition is where it should be—no stepping on the scale necessary",
      title: 'Is {{petName}} in shape?',
      update_result_description:
        'It’s time to update your result. Take a few minutes to repeat this self-check for {{petName}}.',
    },
    next: 'Next',
    start: 'Start',
    step_counter: 'of',
    welcome: {
      animal_reminder: 'Make sure that you have {{animalName}} with you.',
      description: 'In just 4 steps, we’ll help you assess if {{animalName}} is at a healthy weight.',
      title: 'Body Condition Score',
    },
  },
  charts: {
    average: 'avg.',
    ranges: {
      all_time: 'From start',
      month: 'Month',
      quarter: 'Quarter',
      year: 'Year',
    },
  },
  dental_assessment: {
    check_again: 'Retake',
    go_home: 'Go to Home',
    next: 'Next',
  },
  dental_assessment_cat: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1: 'Brush your cat’s teeth every day with a soft toothbrush, and stop if it seems to hurt.',
          advice_2: 'Use toothpaste made for cats, never toothpaste for people, which can harm a cat.',
          advice_3: 'Look at the teeth and gums once a week for redness, tartar or bleeding.',
          advice_4: 'Have a vet check your cat’s mouth, and don’t wait if your cat finds it hard to eat.',
          title: 'Things to think about',
        },
        result: {
          description: 'Based on your answers, {{animalName}} shows early signs of dental problems.',
          explanation:
            'Plaque that stays on the teeth hardens into tartar and irritates the gums. Good care at home can slow this down, but tartar has to be removed at a vet clinic, where a vet also checks if {{animalName}} needs treatment.',
          title: 'Some issues',
        },
      },
      headers: {
        advice: 'Advice',
        recommendations: 'Recommendations',
        result: 'Result',
        result_with_last_performed_at: 'Result from {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Brush your cat’s teeth every day, or as often as you can.',
          advice_2: 'Use a soft toothbrush and toothpaste made for cats, never toothpaste for people.',
          advice_3: 'Look into your cat’s mouth once a month to spot changes early.',
          advice_4: 'Have a vet check your cat’s teeth at least once a year.',
          title: 'How to stay on track',
        },
        result: {
          description: 'Based on your answers, {{animalName}}’s teeth and gums look healthy.',
          explanation:
            'Great job! Healthy teeth help {{animalName}} to eat well and live without pain. Some dental problems can’t be seen from the outside, so regular check-ups with a vet are still important.',
          title: 'Healthy!',
        },
      },
      loading: 'Preparing your result',
      needs_attention: {
        advice: {
          advice_1: 'Have a vet examine your cat’s mouth as soon as you can.',
          advice_2: 'Offer soft food if chewing hurts, and never give painkillers made for people.',
          advice_3: 'Don’t brush the teeth until a vet has looked at them, as brushing can hurt sore gums.',
          advice_4:
            'Contact a vet at once if your cat stops eating, has a swollen face or keeps bleeding from the mouth.',
          title: 'How to reverse the outcome',
        },
        result: {
          description: 'Based on your answers, {{animalName}} has signs of a dental problem that a vet should look at.',
          explanation:
            'Sore or bleeding gums, bad breath or trouble eating often mean gum disease or a damaged tooth. Cats tend to hide pain, so {{animalName}} may be hurting without showing it. These problems don’t heal by themselves.',
          title: 'Needs attention',
        },
      },
      recommendations: {
        book_consultation: 'Book a video call with a vet',
        explore_shop: 'Explore dental products in our shop',
        policy_disclaimer: 'Please note that dental issues may not be included in all insurance policies.',
        read_guide: 'Read our cat dental care guide',
        title: 'What you can do next',
      },
    },
    home_card: {
      assessment_type: 'Dental Exam',
      cta: 'Check now',
      description: 'Start a quick inspection of {{petName}}’s mouth to catch signs of disease or injury early',
      title: 'Are {{petName}}’s teeth and gums healthy?',
      update_result_description:
        'It’s time to update your result. Take a few minutes to repeat this self-check for {{petName}}.',
    },
    welcome: {
      description: 'In just 5 steps, we’ll help you evaluate {{animalName}}’s oral health',
      title: 'Dental Exam',
    },
  },
  dental_assessment_dog: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1: 'Brush your dog’s teeth every day with a soft toothbrush, and stop if it seems to hurt.',
          advice_2: 'Use toothpaste made for dogs, never toothpaste for people, which can poison a dog.',
          advice_3: 'Look at the teeth and gums once a week for redness, tartar or bleeding.',
          advice_4: 'Have a vet check your dog’s mouth, and don’t wait if your dog finds it hard to eat.',
          title: 'Things to think about',
        },
        result: {
          description: 'Based on your answers, {{animalName}} shows early signs of dental problems.',
          explanation:
            'Plaque that stays on the teeth hardens into tartar and irritates the gums. Good care at home can slow this down, but tartar has to be removed at a vet clinic, where a vet also checks if {{animalName}} needs treatment.',
          title: 'Some issues',
        },
      },
      headers: {
        advice: 'Advice',
        recommendations: 'Recommendations',
        result: 'Result',
        result_with_last_performed_at: 'Result from {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Brush your dog’s teeth every day with toothpaste made for dogs.',
          advice_2: 'Choose chews that give a little when you press them, as bones and antlers can break teeth.',
          advice_3: 'Look into your dog’s mouth once a month to spot changes early.',
          advice_4: 'Have a vet check your dog’s teeth at least once a year.',
          title: 'How to stay on track',
        },
        result: {
          description: 'Based on your answers, {{animalName}}’s teeth and gums look healthy.',
          explanation:
            'Great job! Healthy teeth help {{animalName}} to eat well and live without pain. Some dental problems can’t be seen from the outside, so regular check-ups with a vet are still important.',
          title: 'Healthy!',
        },
      },
      loading: 'Preparing your result',
      needs_attention: {
        advice: {
          advice_1: 'Have a vet examine your dog’s mouth as soon as you can.',
          advice_2: 'Offer soft food if chewing hurts, and never give painkillers made for people.',
          advice_3: 'Don’t brush the teeth until a vet has looked at them, as brushing can hurt sore gums.',
          advice_4:
            'Contact a vet at once if your dog stops eating, has a swollen face or keeps bleeding from the mouth.',
          title: 'How to reverse the outcome',
        },
        result: {
          description: 'Based on your answers, {{animalName}} has signs of a dental problem that a vet should look at.',
          explanation:
            'Sore or bleeding gums, bad breath or trouble eating often mean gum disease or a damaged tooth. Many dogs keep eating in spite of the pain, so {{animalName}} may be hurting without showing it. These problems don’t heal by themselves.',
          title: 'Needs attention',
        },
      },
      recommendations: {
        book_consultation: 'Book a video call with a vet',
        explore_shop: 'Explore dental products in our shop',
        policy_disclaimer: 'Please note that dental issues may not be included in all insurance policies.',
        read_guide: 'Read our dog dental care guide',
        title: 'What you can do next',
      },
    },
    home_card: {
      assessment_type: 'Dental Exam',
      cta: 'Check now',
      description: 'Start a quick inspection of {{petName}}’s mouth to catch signs of disease or injury early',
      title: 'Are {{petName}}’s teeth and gums healthy?',
      update_result_description:
        'It’s time to update your result. Take a few minutes to repeat this self-check for {{petName}}.',
    },
    welcome: {
      description: 'In just 5 steps, we’ll help you evaluate {{animalName}}’s oral health',
      title: 'Dental Exam',
    },
  },
  weight_tracker: {
    all_health_checks: 'View all self-checks',
    home_card: {
      assessment_type: 'Weight Tracker',
      cta: 'Start tracking',
      description: 'Log your pet’s weight to help you see that it’s going in the right direction',
      title: 'Want to track {{petName}}’s weight over time?',
      update_result_description:
        'It’s time to update your result. Take a few minutes to repeat this self-check for {{petName}}.',
    },
    log_weight: 'Log weight',
    page_title: "{{animalName}}'s weight",
    reminder: {
      cta: 'Change',
      cta_description: 'You’ll get a reminder to log your pet’s weight {{reminderOption}}',
      first_option: 'After 2 weeks',
      fourth_option: 'After 1 year',
      second_option: 'After 1 month',
      third_option: 'After 6 months',
      title: 'Send a reminder',
    },
    success_dialog: {
      title: 'Weight logged',
    },
    tips: {
      cta: 'How do I weigh my pet?',
      step_1: 'Step on the scales and note your own weight.',
      step_2: 'Weigh yourself again while holding your pet.',
      step_3: 'Subtract the first weight from the second. The difference is your pet’s weight.',
      subtitle: 'If you can lift your pet safely, your bathroom scales are all you need.',
      title: 'How to weigh your pet',
    },
    title: {
      last_update: 'Last update: {{date}}',
      update_weight: "Update {{animalName}}'s weight",
      weight_question: 'What’s {{petName}}’s weight?',
    },
    update_weight: 'Update weight',
  },
} as const

using Tembra.Art.Speech;

namespace Tembra.App.Framework.Configuration;

/// <summary>The rules of one game, as its scene sets them. Times are seconds.</summary>
public sealed class GameData
{
    public ExperianceGroup experianceSet;
    public int gameNumber;
    public Language gameLangauge;
    public GameCategory gameType;
    public TimeoutCategory timeoutType;

    /// <summary>The avatar facing the child: shown while an answer is awaited, and for a right one.</summary>
    public SceneObject? avatarFront;

    /// <summary>The avatar facing the stage: shown while the host speaks, and for a wrong answer.</summary>
    public SceneObject? avatarSide;

    /// <summary>
    /// Challenge 1 is a demonstration: it is not recorded, not counted and no part of the percentage.
    /// </summary>
    public bool isFirstOppTutorial;

    /// <summary>The pointing hand shown while challenge 1 waits for its answer.</summary>
    public SceneObject? tutorialHandObject;

    /// <summary>The prompt of each challenge is its question section, played again.</summary>
    public bool isPromptSameAsQustion;

    public bool isPromptAfterWrongAnswer;

    /// <summary>The prompt after a wrong answer is the challenge's failed prompt rather than its usual one.</summary>
    public bool uniqueWrongAnswerPrompt;

    public bool touchIncorrectOptionsMultipleTimes;

    /// <summary>A wrongly dropped option reopens input as soon as it is home again.</summary>
    public bool canClickDuringWrongAnswerPrompt;

    /// <summary>Idle time before the prompt plays.</summary>
    public float firstPromptDuration = 6;

    /// <summary>Idle time after the prompt before the challenge times out.</summary>
    public float maxDurationForChallenge = 10;

    /// <summary>A completed challenge goes on to a special section before the next one starts.</summary>
    public bool isSpecialAnimAfterChallenge;

    /// <summary>The child starts the special section; the framework only pauses.</summary>
    public bool isInputRequiredForSpecialAnimation;

    public bool isSpecialAnimSameAsSkip;
    public double endGameStartTimeOnTimeline;

    /// <summary>
    /// Options are drawn by their <see cref="OptionData.overrideFadingSprites"/>, not their own sprite.
    /// </summary>
    public bool optionHasMultipleSprites;

    public int totalCorrectOptionsInEachChallenge;
    public int totalIncorrectOptionsInEachChallenge;

    /// <summary>The two totals are counted anew from each challenge's options.</summary>
    public bool overrideCorrectIncorrectOptionCount;

    public bool gameNeedsToPassAllOpportunities;

    /// <summary>Guided practice watches for an absent child from its first challenge on.</summary>
    public bool guidedPracticeHasCompulsoryInactivity;

    /// <summary>The third wrong answer ends the challenge, and idleness only repeats the prompt.</summary>
    public bool shouldSkipAfter3WrongAns;

    /// <summary>A skill check-up: any answer completes the challenge and is cheered like a right one.</summary>
    public bool IsCheckUp => experianceSet == ExperianceGroup.EntryExit;

    public bool IsGuidedPractice => experianceSet == ExperianceGroup.GuidedPractice;
    public bool IsDragGame => gameType == GameCategory.DragDrop;

    /// <summary>The language as activity reports number it.</summary>
    public int LanguageCode => (int)gameLangauge.InRecords;

    /// <summary>The session type as activity reports number it; they do not tell the kinds of check-up apart.</summary>
    public int SessionKind =>
        experianceSet switch
        {
            ExperianceGroup.CoreGame => SessionType.Core,
            ExperianceGroup.GuidedPractice => SessionType.Guided,
            _ => SessionType.Entry,
        };
}

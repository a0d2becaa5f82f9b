namespace Tembra.Games.Challenge.Game597;

/// <summary>Taps send options into the tray and back. What lies there is judged by the green button.</summary>
public sealed class Game_597_Challenge_Controller : GreenButtonController
{
    private const double WrongFadeTime = 0.5;
    private const double LoadingTime = 0.35;

    public required SceneObject tray;
    public required AudioClip optionMoveSound;

    protected override bool CanSubmit => StaticGameValues.CanClickGameOptions && InTray.Any();
    protected override bool IsSolved => incorrectAnswersInTrey == 0 && !notAllAnswersAdded;
    protected override double SolvedTime =>
        Options.First(option => option.IsCorrect).interactionOptionData.interactionTimeOnTimeline;

    /// <summary>One wrong thing in the tray, several, and too few right ones each have their own feedback.</summary>
    protected override double UnsolvedTime =>
        incorrectAnswersInTrey switch
        {
            0 => Times.challangeAutoCompleteTime,
            1 => Times.challangeFailedPromptTime,
            _ => Times.challengeSpecialAnimTime,
        };

    public override PlayRules PlayRules { get; } =
        GreenButtonRules with
        {
            ThirdWrongAnswer = GiveUpRule.TimedOut,
            SkipFadeTime = 0.3,
        };

    /// <summary>A child who does nothing is not asked for ever.</summary>
    protected override bool MistakesEndChallenge => false;

    private IEnumerable<OptionDataContainer> InTray => Options.Where(option => ScriptOf(option).IsInTray);
    private int correctAnswersInTrey => InTray.Count(option => option.IsCorrect);
    private int incorrectAnswersInTrey => InTray.Count(option => !option.IsCorrect);
    private bool notAllAnswersAdded => correctAnswersInTrey < Rules.totalCorrectOptionsInEachChallenge;

    protected override void OnChallengeStarting(int challenge) => AcceptOptionInput();

    public void PlayMoveSound() => audioManagerInstance.PlayAudioClip(optionMoveSound);

    /// <summary>The button is the only answer that there is to choose.</summary>
    protected override int AnswerNumber(bool isSolved) => 1;

    protected override void CallCorrectAns()
    {
        Celebrate();
        PlayRewardAt(tray.Position);
        FadeOptions(option => !option.IsCorrect, WrongFadeTime, 0);
        base.CallCorrectAns();
    }

    protected override void TakeBackMistakes()
    {
        ShowSideAvatar();
        foreach (var option in Options.Where(option => !option.IsCorrect))
            ScriptOf(option).SendToOriginalPosition();
    }

    protected override void OnLost(int challenge) => TakeBackMistakes();

    /// <summary>What is missing hops onto the wagon.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (
            var thing in Options.Where(option => option.IsCorrect).Select(ScriptOf).Where(thing => !thing.IsInTray)
        )
        {
            thing.Load();
            PlayMoveSound();
            await WaitForSecondAsync(LoadingTime);
        }
    }

    /// <summary>What a lost round had on the wagon leaves no shadow there.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        if (IsLost)
            foreach (var option in Options)
                ScriptOf(option).targetPosition.Active = false;
    }

    private static Game_597_Options_Interaction_Manager ScriptOf(OptionDataContainer option) =>
        option.interactionObject.Require<Game_597_Options_Interaction_Manager>();
}

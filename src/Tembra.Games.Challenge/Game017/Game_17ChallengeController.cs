namespace Tembra.Games.Challenge.Game017;

/// <summary>Speaks for the food belt: the question, the prompts, and each food's feedback.</summary>
public sealed class Game_17ChallengeController : ChallengeController, IGameCourse
{
    /// <summary>The question has been asked.</summary>
    public bool promptCheck { get; private set; }

    /// <summary>The rest of the belt is out of sight, and offers the child nothing.</summary>
    IEnumerable<SceneObject> IGameCourse.Answers =>
        Options
            .Select(option => option.interactionObject)
            .Where(food => food.Require<Game_017TranslateObject>().IsInView);

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false };

    private Game_017_FoodController Game_017_FoodInstance => Owner.Require<Game_017_FoodController>();

    public override void IntroFinished()
    {
        base.IntroFinished();
        Game_017_FoodInstance.QuestionFinished = true;
        AcceptOptionInput();
    }

    /// <param name="itemSeqId">Counted from 1.</param>
    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect) =>
        Run(async () =>
        {
            // A food that is tapped during the question cuts it short.
            promptCheck = true;
            await WaitForSecondAsync(0);
            JumpToSpecificTime(Options[itemSeqId - 1].interactionOptionData.interactionTimeOnTimeline);
        });

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        Game_017_FoodInstance.EnableCillider();
    }

    protected override void OnQuestionAsked(int challenge) => promptCheck = true;

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        Game_017_FoodInstance.EnableCillider();
    }

    /// <summary>The host is not to cut a food's flight short, nor the way to the ending.</summary>
    protected override bool TakesHostTap => base.TakesHostTap && Game_017_FoodInstance.conveyorBeltON;

    protected override void PlayIdlePrompt()
    {
        if (promptCheck && !Game_017_FoodInstance.IsTrayFull)
            PlayMessagePrompt();
    }
}

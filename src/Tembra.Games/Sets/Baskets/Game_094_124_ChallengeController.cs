namespace Tembra.Games.Sets.Baskets;

/// <summary>
/// The child drags things into a basket, or out again, and presses the green button when it holds as many as were asked
/// for.
/// </summary>
public sealed class Game_094_124_ChallengeController : ChallengeController
{
    public const string Drop = nameof(Drop);

    private const double WaveInterval = 15;
    private const double PressTime = 0.05;

    // By challenge. The sections are for too few things, for too many, and for just enough.
    public required double[] incorrectAns1Time;
    public required double[] incorrectAns2Time;
    public required double[] oppCorrectTime;
    public required int[] noOfObjectsToDrag;

    public required Collider basket;

    // By place in the basket.
    public required SceneObject[] basketObjetTargets;
    public required SceneObject[] basketObjectLines;

    public required AudioClip greenBtnPressClip;
    public required AudioClip objBasketDropClip;
    public HostController? bgHostController;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { JudgesEveryRelease = true };

    /// <summary>How many were handed in last, if those were too many.</summary>
    private int? refused;

    /// <summary>The child has been told so, and as many are still in it.</summary>
    public bool IsKnownTooFull => refused == currentlyDraggedObjCount;

    public int currentlyDraggedObjCount => basketObjetTargets.Count(place => Script(place).IsFilled);
    protected override bool LiesRightly => currentlyDraggedObjCount == noOfObjectsToDrag[ChallengeId - 1];

    /// <summary>
    /// What is carried out of the basket is out of it, wherever that ends. Only what has not been taken is seen to go home,
    /// so a quick child can have the next at once.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var isOverBasket = basket.Contains(optionObj.Position);
        if (Script(optionObj).isBasketObject && !isOverBasket)
            TakeOut(optionObj);
        else if (
            DropAnswer(sequenceId, collidingObj).IsCorrect
            && !Script(optionObj).isBasketObject
            && Array.Find(basketObjetTargets, place => !Script(place).IsFilled) is { } free
        )
            PutIn(sequenceId, free);
        else
        {
            SendHome(optionObj, reopenInput: true);
            return;
        }
        ArriveHome(optionObj, reopenInput: true);
    }

    public void CheckForCorrectAns(SceneObject optionObj) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            audioManagerInstance.PlayAudioClip(greenBtnPressClip);
            await WaitForSecondAsync(PressTime);
            int round = ChallengeId - 1;
            int surplus = currentlyDraggedObjCount - noOfObjectsToDrag[round];
            refused = surplus > 0 ? currentlyDraggedObjCount : null;
            audioManagerInstance.PlaySfxAudios(surplus == 0);
            optionObj.Require<Collider>().Enabled = surplus != 0;
            if (surplus == 0)
            {
                correctAnsGivenForCurrentChallenge++;
                challengeCompleted = HasAllCorrectAnswers;
                CountSuccess();
                PlayAvatarAnimation(CelebrationTrigger);
                HideLines();
            }
            else
                wrongSelectedOnce = true;
            QuestionAnswerResult(QuestionId, surplus == 0 ? ChallengeRecorder.Right : ChallengeRecorder.Wrong, "1");
            JumpToSpecificTime(
                (
                    surplus == 0 ? oppCorrectTime
                    : surplus < 0 ? incorrectAns1Time
                    : incorrectAns2Time
                )[round]
            );
        });

    /// <summary>Puts just as many things into the basket as were asked for.</summary>
    protected override Task ShowAnswer()
    {
        EmptyBasket();
        foreach (var (option, place) in basketObjetTargets.Take(noOfObjectsToDrag[ChallengeId - 1]).Index())
            PutIn(option, place);
        return Task.CompletedTask;
    }

    protected override void OnChallengeEnding(int challenge) => HideLines();

    public override void CorrectAnswerFinished()
    {
        timeLineControllerInstance.Pause();
        if (HasAllCorrectAnswers && !Rules.isSpecialAnimAfterChallenge)
            CallChallengeUpdateDelgate(record: true);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Every(WaveInterval, StarHostHelperaWaveAnimation, firstAfter: 0);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        refused = null;
        EmptyBasket();
    }

    private void EmptyBasket()
    {
        foreach (var option in Options)
            Show(option.interactionObject, true);
        foreach (var place in basketObjetTargets)
            Fill(place, option: -1);
    }

    private static Game_094_124_InteractionManager Script(SceneObject thing) =>
        thing.Require<Game_094_124_InteractionManager>();

    private static void Show(SceneObject thing, bool isShown) =>
        thing.Picture().Enabled = thing.Require<Collider>().Enabled = isShown;

    private void StarHostHelperaWaveAnimation() => bgHostController?.PlayAnimation("WaveR");

    private void PutIn(int option, SceneObject place)
    {
        audioManagerInstance.PlayAudioClip(objBasketDropClip);
        Show(OptionObject(option), false);
        place.Picture().Sprite = OptionObject(option).Picture().Sprite;
        Fill(place, option);
        place.Play(Motions.From(OptionObject(option).Position - place.Position));
    }

    /// <summary>What is right needs no more counting.</summary>
    private void HideLines()
    {
        foreach (var line in basketObjectLines)
            line.Active = false;
    }

    private void TakeOut(SceneObject place)
    {
        Show(OptionObject(Script(place).representsObjOfID), true);
        Fill(place, option: -1);
    }

    private void Fill(SceneObject place, int option)
    {
        Script(place).representsObjOfID = option;
        bool isFilled = basketObjectLines[Array.IndexOf(basketObjetTargets, place)].Active = option >= 0;
        Show(place, isFilled);
        place.Require<Animator>().SetBool(Drop, isFilled);
    }
}

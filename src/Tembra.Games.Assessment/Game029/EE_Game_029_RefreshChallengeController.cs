namespace Tembra.Games.Assessment.Game029;

/// <summary>
/// An opportunity takes one drop for each place. After a wrong one the game fills a place itself, so that the picture
/// always ends up whole.
/// </summary>
public sealed class EE_Game_029_RefreshChallengeController : CheckUpController
{
    private const double SettleTime = 0.25;

    public IEnumerable<SceneObject> Places => Options[0].targetObjData.Select(target => target.targetObject!);

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { EveryAnswerCounts = true };

    public override void IntroFinished()
    {
        base.IntroFinished();
        activeAvatar = Rules.avatarFront;
    }

    public override void EECorrectAnswerFinished()
    {
        if (HasAllCorrectAnswers)
        {
            base.EECorrectAnswerFinished();
            return;
        }
        PauseTimeline();
        WaitForAnswer();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var place in Places)
            place.Require<Collider>().Enabled = true;
    }

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        return answer with { IsCorrect = answer.IsCorrect && answer.Target?.spriteObject?.Active != true };
    }

    /// <summary>
    /// The last drop's section may still be playing, and its end must not close the opportunity a first time.
    /// </summary>
    protected override void OnAnswer(Answer answer) => timeLineControllerInstance.Pause();

    protected override void ReactToWrongAnswer()
    {
        challengeCompleted = correctAnsGivenForCurrentChallenge + 1 >= Rules.totalCorrectOptionsInEachChallenge;
        uniGameControllerInstance.SwitchAvatar(challengeCompleted);
        PlayAvatarAnimation(CelebrationTrigger);
    }

    protected override void PlaceOption(Answer answer) =>
        Run(async () =>
        {
            if (answer.IsCorrect)
                Settle(answer);
            else
                ShowPlacement(answer);
            effectManagerInstance.ResetLayerOfOption(answer.Object);
            PlayCorrectSound(answer);
            if (!HasAllCorrectAnswers && (answer.IsCorrect || ChallengeId == 1))
                AcceptOptionInput();
            await FollowUpDrop(answer);
            await WaitForSecondAsync(SettleTime);
            if (answer.IsCorrect)
                Fade(answer.Object, 0);
        });

    private void Settle(Answer answer)
    {
        var place = answer.Target!.targetObject!;
        Reveal(answer.Target.spriteObject);
        place.Require<Collider>().Enabled = false;
        Lay(answer.Object, place.Position);
        UseUp(answer.Option);
    }

    private void ShowPlacement(Answer answer)
    {
        var missing = Options.Where(option => option.IsCorrect && !option.tappedOnce).ToList();

        // The place on which it was let go is put right, unless that is full.
        var found =
            missing.Find(option => option.GetObjDropResult(option.IndexOfTarget(answer.Target!.targetObject)))
            ?? missing.FirstOrDefault();

        // A right option that was let go on another's place is still needed for its own.
        if (answer.Option.IsCorrect && answer.Option != found)
            effectManagerInstance.PutDown(answer.Object);
        else
            Vanish(answer.Option);
        if (found is null)
            return;
        var picture = Array
            .Find(found.targetObjData, target => target is { isCorrectTarget: true, spriteObject.Active: false })
            ?.spriteObject;
        if (picture is not null && (ChallengeId == 1 || found == answer.Option))
            Lay(found.interactionObject, picture.Position);
        Vanish(found);
        Reveal(picture);
    }

    private void Vanish(OptionDataContainer option)
    {
        UseUp(option);
        Fade(option.interactionObject, 0);
    }

    private static void Lay(SceneObject card, Vector2 middle) => card.Position += middle - card.Picture().Bounds.Center;

    private static void UseUp(OptionDataContainer option) =>
        (option.tappedOnce, option.interactionObject.Require<Collider>().Enabled) = (true, false);

    private void Reveal(SceneObject? picture)
    {
        if (picture is null)
            return;
        (picture.Picture().Alpha, picture.Active) = (0, true);
        Fade(picture, 1);
    }
}

namespace Tembra.Games.Challenge.Game513;

/// <summary>
/// One long challenge, in which nine pictures are sorted into three targets within a time limit. Each picture that
/// the child places is a success, and a mistake costs nothing.
/// </summary>
public sealed class ChallengeController_Game_513 : ChallengeController
{
    public const int ZonesPerTarget = 3;

    private const double WiggleTime = 0.4;
    private const double LandingTime = 0.1;
    private const double EndDelay = 0.2;
    private const double AutoCompleteTime = 0.4;
    private const double SwapTime = 0.35;

    /// <summary>Target by target, as the options are.</summary>
    public required DropZone[] dropZones;

    /// <summary>By target: where its reward plays.</summary>
    public required SceneObject[] celebTransform;

    /// <summary>By target: the section that a tap on its picture plays.</summary>
    public required double[] circleTime;

    public required ParticleEmitter sparkleObject;

    /// <summary>When the clock of the whole game started; null before the first question is over.</summary>
    private double? gameStartTime;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false };

    protected override void OnQuestionAsked(int challenge) => GameStart();

    protected override void OnStart()
    {
        base.OnStart();
        StaticGameValues.ChallengeCount = dropZones.Length;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsTimeUp(gameStartTime))
            Run(AutoCompleteGame);
    }

    public void GameStart() => gameStartTime ??= Clock.Time;

    /// <summary>Ends what a target says, which the prompt then follows.</summary>
    protected override void OnPromptFinished()
    {
        SetVariablesForPromptTime();
        PlayMessagePrompt();
    }

    public void PlayTarget(int target)
    {
        JumpToSpecificTime(circleTime[target]);
    }

    public void WiggleChallengeOption(SceneObject picture) => Wiggles.Swing(picture);

    protected override void ScoreCorrectDrop(Answer answer)
    {
        RecordAnswer(answer);
        CorrectAnswerCelebration(TargetOf(answer.Index));
        Celebrate();
        CharacterAnimator.RequestGesture(Gestures.Clap);
        uniGameControllerInstance.successfullCompleteChallenges++;
    }

    protected override void ScoreWrongDrop(Answer answer) => RecordAnswer(answer);

    protected override void PlaceOption(Answer answer)
    {
        timeLineControllerInstance.Pause();
        var zone = TakeZoneFor(answer.Index);
        effectManagerInstance.initialObjPos = sparkleObject.Owner.Position = zone.Position;
        TransformAnimation.Fly(answer.Object, zone.Position, withScaling: false, _ => Land(answer));
    }

    protected override void PlayCorrectSound(Answer answer) { }

    protected override async Task FollowUpDrop(Answer answer)
    {
        sparkleObject.Play();
        await WaitForSecondAsync(LandingTime);
        if (dropZones.Any(zone => zone.isActive))
        {
            WaitForAnswer();
            return;
        }
        SetVariablesForSkipTime();
        RecordChallenge();
        QuestionAnswerResult(ChallengeId, "1", "1");
        await CallEndGame(EndDelay);
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        timeLineControllerInstance.Pause();
        PlayWrongSound(answer);
        WiggleChallengeOption(answer.Object);
        await WaitForSecondAsync(WiggleTime);
        SendHome(answer.Object, Rules.canClickDuringWrongAnswerPrompt);
        JumpToSpecificTime(WrongDropTime(answer));
    }

    private static int TargetOf(int option) => option / ZonesPerTarget;

    private void CorrectAnswerCelebration(int index) => PlayRewardAt(celebTransform[index].Position);

    /// <summary>The index of a target's first free zone.</summary>
    private int ValidateDropZone(int index) =>
        Array.FindIndex(dropZones, index * ZonesPerTarget, ZonesPerTarget, zone => zone.isActive);

    private SceneObject TakeZoneFor(int option)
    {
        var zone = dropZones[ValidateDropZone(TargetOf(option))];
        zone.isActive = OptionObject(option).Require<Collider>().Enabled = false;
        Options[option].tappedOnce = true;
        return zone.dropzone;
    }

    /// <summary>Time is up: the game fails, and puts the remaining pictures in their places itself.</summary>
    private async Task AutoCompleteGame()
    {
        SetVariablesForSkipTime();
        PauseTimeline();
        wrongSelectedOnce = true;
        RecordChallenge();
        QuestionAnswerResult(ChallengeId, "0", "1");
        foreach (var (index, option) in Options.Index().Where(entry => !entry.Item.tappedOnce))
        {
            option.interactionObject.Require<InteractionManager>().AbandonDrag();
            _ = Run(() => EndGameOptionUpdate(option.interactionObject, TakeZoneFor(index).Position));
        }
        await CallEndGame(AutoCompleteTime);
    }

    private async Task EndGameOptionUpdate(SceneObject picture, Vector2 place)
    {
        await picture.Picture().FadeTo(0, SwapTime);
        picture.Position = place;
        Fade(picture, 1, SwapTime);
    }

    private async Task CallEndGame(double delay)
    {
        await WaitForSecondAsync(delay);
        GameController.CallOnEndAnimStartDelegate();
    }
}

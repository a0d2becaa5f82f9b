namespace Tembra.Games.Guided.Game493;

/// <summary>By box: the numbers of one challenge as they show once they have landed.</summary>
public sealed record GameObjectsToFade(Sprite[] objectsTofade);

/// <summary>The focus passes over a number that has been placed.</summary>
public sealed class Game_GP_493_KeyboardAccessibility : StageKeyboard;

/// <summary>
/// The child writes the sum for two grids of buttons: option n belongs in box n. The demonstration places one number
/// at each question signal, and only the last number of a challenge brings feedback.
/// </summary>
public sealed class GP_Game_493_Challenge_Controller : GuidedDragController
{
    private const double RefusalTime = 0.75;
    private const double RewardDelay = 0.2;
    private const float Dimmed = 0.3f;

    public required Vector2 rewardPostion;
    public required SpriteRenderer equationSprite;
    public required SpriteRenderer gridSpriteL;
    public required SpriteRenderer gridSpriteR;

    // By box: the drop zone, and the number that lands on it.
    public required SceneObject[] collidingObjects;
    public required SceneObject[] targetPosObjects;

    /// <summary>By challenge.</summary>
    public required GameObjectsToFade[] gameObjectsToFade;

    /// <summary>The next step of the demonstration.</summary>
    private int answerId;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            DemonstrationLands = true,
            WiggleTime = 0.3,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };
    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit;

    public void TurnEquationSpriteOnOff(bool onoff)
    {
        Fade(equationSprite, onoff ? 1 : 0);
        foreach (var number in targetPosObjects)
            (number.Active, number.Picture().Alpha) = (true, 0);
    }

    public void TurnOnGameObject(SceneObject thing) => (thing.Active, thing.Picture().Color) = (true, Color.White);

    public void FadeGameObject30Percent(SceneObject thing) => Fade(thing, Dimmed);

    public void FadeInOptionsSprites() => Array.ForEach(collidingObjects, TurnOnGameObject);

    public void OnChallengeComplete() => ClearBoard(FadeSpeed);

    protected override void OnChallengeStarting(int challenge)
    {
        equationSprite.Alpha = gridSpriteL.Alpha = gridSpriteR.Alpha = 0;
        foreach (var (number, picture) in targetPosObjects.Zip(gameObjectsToFade[challenge - 1].objectsTofade))
            (number.Active, number.Picture().Sprite) = (false, picture);
    }

    protected override void Demonstrate(int option)
    {
        if (answerId < targetPosObjects.Length)
            base.Demonstrate(answerId++);
    }

    protected override void CarryToTarget(Answer answer) =>
        Run(async () =>
        {
            if (!IsDemonstrating)
                TransformAnimation.Fly(
                    answer.Object,
                    targetPosObjects[answer.Index].Position,
                    withScaling: false,
                    _ => Land(answer)
                );
            else
                Land(answer);
            if (!challengeCompleted)
                return;
            await WaitForSecondAsync(RewardDelay);
            PlayRewardAt(rewardPostion);
        });

    protected override void FillTarget(Answer answer) => TurnOnGameObject(targetPosObjects[answer.Index]);

    protected override void PlayCorrectSound(Answer answer)
    {
        if (!IsDemonstrating)
            base.PlayCorrectSound(answer);
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (IsDemonstrating || HasAllCorrectAnswers)
            await base.FollowUpDrop(answer);
        else
            WaitForAnswer();
    }

    /// <summary>A wrong number wiggles where it was dropped before it goes home.</summary>
    protected override async Task RefuseDrop(Answer answer)
    {
        // A prompt that ran to its end meanwhile would open the numbers while this one is still away.
        timeLineControllerInstance.Pause();
        if (GivesUp)
        {
            SendHome(answer.Object, reopenInput: false);
            await OnThirdMistake();
            return;
        }
        PlayWrongSound(answer);
        WiggleAsWrong(answer.Object);
        await WaitForSecondAsync(RefusalTime);
        SendHome(answer.Object, Rules.canClickDuringWrongAnswerPrompt);
        await WaitForSecondAsync(WrongDropDelay);
        if (WrongDropTime(answer) != 0)
        {
            PlayWrongSound(answer);
            await WaitForSecondAsync(WrongDropDelay);
        }
        PlayFailedOptionPrompt();
    }

    protected override void OnChallengeEnding(int challenge) => ClearBoard(SkipFadeTime);

    private void ClearBoard(double seconds)
    {
        foreach (
            var thing in (SceneObject[])
                [.. targetPosObjects, .. collidingObjects, equationSprite.Owner, gridSpriteL.Owner, gridSpriteR.Owner]
        )
            Fade(thing, 0, seconds);
    }
}

namespace Tembra.Games.Challenge.Game555;

/// <summary>
/// A star is dragged onto one of several targets, where a small one stays. The third miss puts it there by itself.
/// </summary>
public sealed class Game_555ChallengeController : ChallengeController
{
    /// <summary>The part of a target's place that shows what has come there.</summary>
    public const string SmallStar = "Small star";

    /// <summary>By challenge.</summary>
    public required Sprite[] smallSpriteList;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { FeedbackDelay = 1.5 };

    protected override async Task ShowAnswer()
    {
        var option = Options.First(option => option.IsCorrect);
        var (place, isThere) = (option.targetObjData.First(target => target.isCorrectTarget).spriteObject!, false);
        FlyInto(option.interactionObject, place, () => isThere = true);
        await Wait.Until(() => isThere);
        PutAway(option.interactionObject);
    }

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object);

    protected override void PlaceOption(Answer answer)
    {
        var place = answer.Target!.spriteObject!;
        SmallStarOf(place).Active = true;
        FlyInto(
            answer.Object,
            place,
            () =>
            {
                PlayRewardAt(place.Position);
                CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
            }
        );
    }

    protected override void SettleOption(Answer answer) => PutAway(answer.Object);

    protected override async Task RefuseDrop(Answer answer)
    {
        // The end of a prompt would hand the star back to the child while it still wiggles.
        timeLineControllerInstance.Pause();
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        SendHome(answer.Object, reopenInput: Rules.canClickDuringWrongAnswerPrompt);
        if (wrongAnsGivenCount < WrongAnswerLimit)
            PlayFailedOptionPrompt();
        else
            await OnThirdMistake();
    }

    private static SceneObject SmallStarOf(SceneObject place) => place.Part(SmallStar);

    private void FlyInto(SceneObject star, SceneObject place, Action arrived) =>
        TransformAnimation.Fly(
            star,
            place.Position,
            withScaling: true,
            _ =>
            {
                (place.Active, place.Picture().Sprite) = (true, smallSpriteList[ChallengeId - 1]);
                arrived();
            }
        );

    private void PutAway(SceneObject star)
    {
        effectManagerInstance.PutDown(star);
        star.Active = false;
    }
}

using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Challenge.Game157;

/// <summary>
/// The challenges share their options. A right drop uses up its target, and its option for the rest of the game.
/// </summary>
public sealed class Game_157_ChallengeController : ChallengeController
{
    private const double UseUpDelay = 1;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            FeedbackDelay = 0,
        };

    protected override void PlaceOption(Answer answer)
    {
        TransformAnimation.Fly(answer.Object, AtDoor(answer.Option), withScaling: false, _ => Land(answer));
        After(UseUpDelay, () => UseUp(answer.Object, from: answer.Challenge));
    }

    protected override void FillTarget(Answer answer) { }

    /// <summary>The duck stands before its door until it goes in.</summary>
    protected override void SettleOption(Answer answer)
    {
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        answer.Object.Position = AtDoor(answer.Option);
    }

    protected override async Task ShowAnswer()
    {
        var right = Options.First(option => option is { IsCorrect: true, tappedOnce: false });
        var isThere = false;
        TransformAnimation.Fly(right.interactionObject, AtDoor(right), withScaling: false, _ => isThere = true);
        await Wait.Until(() => isThere);
    }

    private static Vector2 AtDoor(OptionDataContainer duck) =>
        duck.interactionObject.Before(duck.targetObjData[0].targetObject!);

    /// <summary>What the game has placed itself is used up too.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        foreach (var option in Options.Where(option => option is { IsCorrect: true, tappedOnce: false }).ToList())
            UseUp(option.interactionObject, from: challenge + 1);
    }

    private void UseUp(SceneObject thing, int from)
    {
        foreach (var challenge in challengeInfoHolder.Skip(from - 1))
            challenge.optionInfoHolder.RemoveAll(option => option.interactionObject == thing);
    }
}

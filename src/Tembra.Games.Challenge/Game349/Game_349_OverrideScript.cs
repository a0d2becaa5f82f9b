/*
 * Plays by the dimming rules and lays one shared sparkle over each right answer, at its place and
 * scale; the scene then calls FadeOptionsIn to bring back the wrong options.
 */
namespace Tembra.Games.Challenge.Game349;

/// <summary>A sparkle settles on every right answer.</summary>
public sealed class Game_349_OverrideScript : ChallengeController
{
    public required SceneObject SparkleEffect;

    public override PlayRules PlayRules => PlayRules.Dimming;

    protected override void OnCorrect(Answer answer) =>
        (SparkleEffect.Position, SparkleEffect.Scale, SparkleEffect.Active) = (
            answer.Object.Position,
            answer.Object.Scale,
            true
        );

    public void FadeOptionsIn() => FadeOptions(option => !option.IsCorrect, FadeSpeed, 1);
}

namespace Tembra.Games.Challenge.Game349;

/// <summary>A sparkle settles on every right answer.</summary>
public sealed class Game_349_OverrideScript : DimmingController
{
    public required SceneObject SparkleEffect;

    protected override void OnCorrect(Answer answer) =>
        (SparkleEffect.Position, SparkleEffect.Scale, SparkleEffect.Active) = (
            answer.Object.Position,
            answer.Object.Scale,
            true
        );
}

namespace Tembra.Games.Guided.Game173;

/// <summary>A tap game in which each challenge's sparkle plays in a place of its own.</summary>
public sealed class GP_Game_173Challenge_Controller : GuidedController
{
    /// <summary>By challenge.</summary>
    public new required ParticleEmitter[] sparkle;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
        };

    protected override void SparkleFor(Answer answer) => sparkle[ChallengeId - 1].Play();
}

namespace Tembra.Games.Guided.Game173;

/// <summary>A tap game in which each challenge's sparkle plays in a place of its own.</summary>
public sealed class GP_Game_173Challenge_Controller : GuidedTapController
{
    /// <summary>By challenge.</summary>
    public new required ParticleEmitter[] sparkle;

    protected override Mouths Mouths => Mouths.FirstAtEnd | Mouths.GesturesAtEnd;
    protected override Reset Reset => Reset.Show;

    protected override void Sparkle(Answer answer) => sparkle[ChallengeId - 1].Play();
}

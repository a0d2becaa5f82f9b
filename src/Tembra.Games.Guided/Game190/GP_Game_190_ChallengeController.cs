namespace Tembra.Games.Guided.Game190;

/// <summary>A tap game in which every challenge has a sparkle of its own.</summary>
public sealed class GP_Game_190_ChallengeController : GuidedTapController
{
    /// <summary>By challenge.</summary>
    public new required ParticleEmitter[] sparkle;

    protected override Reset Reset => Reset.BlankPictures | Reset.Show;

    protected override void Sparkle(Answer answer)
    {
        var effect = sparkle[ChallengeId - 1];
        effect.Owner.Position = answer.Object.Position;
        effect.Play();
    }
}

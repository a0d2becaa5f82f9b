using Tembra.Games.Sets.CookieTrays;

namespace Tembra.Games.Challenge.Game495;

/// <summary>The cookies leave their tray in sparkles when it is right, and in a poof when it is given up.</summary>
public sealed class Game_495_ChallangeController : CookieTrayController
{
    public required ParticleEmitter sparkleTray;
    public required Poof poof;

    public override void FadeOutShapes()
    {
        sparkleTray.Play();
        base.FadeOutShapes();
    }

    public override void FadeInSkip()
    {
        poof.Play();
        base.FadeInSkip();
    }
}

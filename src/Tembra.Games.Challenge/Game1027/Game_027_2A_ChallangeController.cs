using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game1027;

/// <summary>The thing of the right size is blasted out of its ice. What a skip has faded comes back for the next challenge.</summary>
public sealed class Game_027_2A_ChallangeController : IceCoverController
{
    private const double ReturnTime = 0.1;

    public override void SkipAnimFinished()
    {
        ShowSpriteImmediately(ReturnTime);
        base.SkipAnimFinished();
    }
}

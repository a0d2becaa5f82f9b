namespace Tembra.Games.Challenge.Sets.Covers;

/// <summary>The cover of the book, or an answer, which stands upright when it is tapped.</summary>
public abstract class CoverOption<TGame> : GameOption<TGame>
    where TGame : CoverController
{
    public override void Tap()
    {
        if (Owner.Name == CoverController.Cover)
        {
            Owner.Require<Collider>().Enabled = false;
            Game.IntroGamePlay();
            return;
        }
        Game.StopOptionWiggle(Owner);
        base.Tap();
    }
}

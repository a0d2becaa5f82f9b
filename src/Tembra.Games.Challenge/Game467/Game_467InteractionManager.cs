namespace Tembra.Games.Challenge.Game467;

/// <summary>An option on an asteroid, which takes taps once it has come into view.</summary>
public sealed class Game_467InteractionManager : InteractionManager
{
    public bool canClickAsteroids
    {
        get;
        set => Owner.Require<Collider>().TakesPointer = field = value;
    }

    public override void Tap()
    {
        if (canClickAsteroids)
            base.Tap();
    }

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner.Name == Game_467OptionHandler.Interactive)
            canClickAsteroids = true;
    }
}

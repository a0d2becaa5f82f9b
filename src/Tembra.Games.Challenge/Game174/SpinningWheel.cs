namespace Tembra.Games.Challenge.Game174;

/// <summary>Spins when it is tapped, and also when a finger sweeps it round, wherever that ends.</summary>
internal sealed class SpinningWheel : Tappable
{
    protected override void OnRelease()
    {
        if (IsOpen)
            Tap();
    }
}

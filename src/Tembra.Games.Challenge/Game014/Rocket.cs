namespace Tembra.Games.Challenge.Game014;

/// <summary>Goes up when it is tapped, and also when it is pushed into the sky. Until its turn it only wobbles.</summary>
public sealed class Rocket : Tappable
{
    protected override void OnPress()
    {
        if (!IsOpen)
            Owner.Play(Motions.Wobble);
    }

    protected override void OnRelease()
    {
        if (IsOpen)
            Tap();
    }
}

namespace Tembra.Games.Challenge.Game174;

/// <summary>Spins when it is tapped, and also when a finger sweeps it round, wherever that begins and ends.</summary>
internal sealed class SpinningWheel : Tappable
{
    /// <summary>The finger has come down beside it, and gone over it since.</summary>
    private bool isSwept;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isSwept = false;
        isSwept |= Pointer.IsDown && Pointer.LastTarget is null && Get<HitArea>()!.Contains(Pointer.Position);
        if (Pointer.WentUp && isSwept)
            OnRelease();
    }

    protected override void OnRelease()
    {
        if (IsOpen)
            Tap();
    }
}

using Tembra.Games.Sets.Penguins;

namespace Tembra.Games.Challenge.Game242;

/// <summary>
/// A penguin that carries a letter on a board. Under a finger that rests too long it walks on, and is tapped all the same.
/// </summary>
public sealed class Game_242_2A_InteractionManager : WalkingPenguin
{
    public override void Release()
    {
        base.Release();
        if (Pointer.IsTap && !Owner.Require<HitArea>().Contains(Pointer.Position))
            Tap();
    }
}

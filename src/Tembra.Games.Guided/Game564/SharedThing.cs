using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Guided.Game564;

/// <summary>
/// What one friend has is just what the other needs. Who pulls it over there has said so, and the other gets one, too.
/// </summary>
/// <param name="like">The same thing, which is still to be given away.</param>
public sealed class SharedThing(Override_GP_Game_564_InteractionManager like) : Component
{
    private bool isHeld;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isHeld = Get<SpriteRenderer>()!.Bounds.Contains(Pointer.Position);
        if (!Pointer.WentUp || !isHeld)
            return;
        isHeld = false;
        if (like.FirstAnsCharacter!.Require<HitArea>().Contains(Pointer.Position))
            like.Share();
    }
}

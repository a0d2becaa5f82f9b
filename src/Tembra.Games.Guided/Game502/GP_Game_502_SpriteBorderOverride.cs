using Tembra.Games.Sets.Solids;

namespace Tembra.Games.Guided.Game502;

/// <inheritdoc/>
public sealed class GP_Game_502_Word_Interaction : NameTag;

/// <summary>From challenge 3 on, the frame is a little roomier and reaches less far down.</summary>
public sealed class GP_Game_502_SpriteBorderOverride : NameTagBorder
{
    private const int RoomierFrom = 3;
    private const float LaterReach = 1.4f;

    public float opp3Xadd = 0.5f;

    private bool isRoomier;

    public override void UpdateBorder(SceneObject obj)
    {
        if (!isRoomier && World.Find<GameController>()?.currentChallengeId == RoomierFrom)
            (isRoomier, minusYoffset, offsetDist) = (true, LaterReach, offsetDist + opp3Xadd);
        base.UpdateBorder(obj);
    }
}

namespace Tembra.Games.Challenge.Game696;

/// <summary>What grows in and shrinks out in one challenge, and the parent that is switched on meanwhile.</summary>
public sealed record OpportunityWiseGameObjects(
    SceneObject Parent,
    SceneObject[] topSocketObject,
    SceneObject[] botOptionsObject
);

/// <summary>Grows a row of sockets or pictures out of nothing, and shrinks it away again.</summary>
internal static class SocketRows
{
    private const double scaleDuration = 0.3;

    public static async Task ScaleObjectsWithParent(
        SceneObject parent,
        SceneObject[] objects,
        float scale,
        bool scaleIn
    )
    {
        parent.Active |= scaleIn;
        await VisualEffetManager.Blend(
            parent,
            scaleDuration,
            part =>
            {
                var eased = part * part * (3 - 2 * part);
                foreach (var thing in objects.Where(thing => thing.IsAlive()))
                    thing.Scale = new(scale * (scaleIn ? eased : 1 - eased));
            }
        );
        if (scaleIn)
            UpdateInitialScaleAfterScaling(objects);
        else
            parent.Active = false;
    }

    private static void UpdateInitialScaleAfterScaling(SceneObject[] objects)
    {
        foreach (var thing in objects.Where(thing => thing.IsAlive()))
            thing.Get<Override_Game_696_InteractionManager>()?.ObjInitialScale = thing.Scale;
    }
}

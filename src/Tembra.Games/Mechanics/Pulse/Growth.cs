namespace Tembra.Games.Mechanics;

/// <summary>Changes an object's size at a steady pace, where the effect manager's own scaling eases.</summary>
public static class Growth
{
    /// <summary>To be run as a routine of the controller.</summary>
    public static Task ScaleObject(SceneObject item, double duration, float scaleUpValue)
    {
        var from = item.Scale;
        return VisualEffetManager.Blend(
            item,
            duration,
            part => item.Scale = Vector2.Lerp(from, new Vector2(scaleUpValue), part)
        );
    }
}

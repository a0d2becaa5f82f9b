namespace Tembra.Games.Kit;

/// <summary>The shadow that a thing has where it belongs, for a game that hides it while the thing is carried or lies elsewhere.</summary>
public static class HomeShadows
{
    private const string PartName = "Shadow";

    public static SceneObject AsHomeShadow(this SceneObject part) => part.Named(PartName);

    public static SceneObject HomeShadow(this SceneObject thing) => thing.Child(PartName)!;
}

namespace Tembra.Games.Challenge.Game431;

public static class RotDirections
{
    extension(RotDirection direction)
    {
        /// <summary>The object's rotation, in degrees counter-clockwise.</summary>
        public float Turn =>
            direction switch
            {
                RotDirection.Up => 0,
                RotDirection.Left => 90,
                RotDirection.Right => -90,
                _ => -180,
            };
    }

    public static Vector2 Turned(this Vector2 vector, float degrees) =>
        Vector2.Transform(vector, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)));

    /// <summary>1 within 60 degrees of upright, -1 within 60 degrees of upside down, and 0 between.</summary>
    public static int BandOf(float rotation) => (int)Math.Round(Math.Round(double.CosPi(rotation / 180.0), 6));

    public static RotDirection Nearest(float rotation) =>
        BandOf(rotation) switch
        {
            1 => RotDirection.Up,
            -1 => RotDirection.Down,
            _ => Vector2.UnitY.Turned(rotation).X < 0 ? RotDirection.Left : RotDirection.Right,
        };
}

/// <summary>One challenge's object, its sizes, and how it must end up.</summary>
public sealed class ObjDataContainer
{
    /// <summary>What is turned and dragged. The other two are its children.</summary>
    public required SceneObject objToRotate;
    public required SceneObject objToScale;

    /// <summary>The handle.</summary>
    public required SceneObject rotationButton;
    public required SceneObject HandlePicture;

    // By the step of the slider.
    public required IReadOnlyList<Vector2> objScales;
    public required IReadOnlyList<Vector2> rotButtonScales;

    /// <summary>By direction, where the object lies if it is to shift as it turns.</summary>
    public IReadOnlyList<Vector2> objPoses = [];
    public bool shouldChangePivot;

    public required RotDirection correctRotDir;
    public required int correctScaleId;
    public required ParticleEmitter sparkle;

    public Game_431InteractionManager Thing => objToRotate.Require<Game_431InteractionManager>();
    public Game_431InteractionManager Handle => rotationButton.Require<Game_431InteractionManager>();
    public SceneObject[] Pictures => [objToScale, HandlePicture];
}

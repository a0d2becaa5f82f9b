namespace Tembra.Art.Characters;

/// <summary>
/// A point about which part of a figure turns, in pixels from between its feet. Left is the viewer's.
/// </summary>
public sealed record Joint(string Name, Joint? Parent, float X, float Y)
{
    public static readonly Joint Whole = new("figure", null, 0, -130);
    public static readonly Joint Tail = new("tail", Whole, -30, -56);
    public static readonly Joint LeftLeg = new("leg-left", Whole, -22, -48);
    public static readonly Joint RightLeg = new("leg-right", Whole, 22, -48);
    public static readonly Joint Body = new("body", Whole, 0, -40);
    public static readonly Joint LeftArm = new("arm-left", Body, -36, -114);
    public static readonly Joint RightArm = new("arm-right", Body, 36, -114);
    public static readonly Joint Head = new("head", Body, 0, -132);
    public static readonly Joint Face = new("face", Head, 0, -132);
    public static readonly Joint LeftEar = new("ear-left", Head, -42, -218);
    public static readonly Joint RightEar = new("ear-right", Head, 42, -218);

    /// <summary>From the back to the front, each after its parent.</summary>
    public static readonly IReadOnlyList<Joint> All =
    [
        Whole,
        Tail,
        LeftLeg,
        RightLeg,
        Body,
        LeftArm,
        RightArm,
        Head,
        Face,
        LeftEar,
        RightEar,
    ];

    /// <summary>Its place below the figure's root, as animation clips name it.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";
}

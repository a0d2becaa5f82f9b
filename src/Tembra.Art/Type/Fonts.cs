using Tembra.Engine.Drawing.Text;

namespace Tembra.Art.Type;

/// <summary>The bundled type: Andika for all that a child learns from, Fredoka for the interface.</summary>
public static class Fonts
{
    public static readonly Font LearningBold = Font.Named("Andika-Bold");

    /// <summary>Letters as a child is taught to write them, with I, l and 1 plainly different.</summary>
    public static readonly Font Learning = Font.Named("Andika-Regular", bold: LearningBold);

    public static readonly Font InterfaceBold = Font.Named("Fredoka-SemiBold", fallback: LearningBold);

    public static readonly Font InterfaceMedium = Font.Named("Fredoka-Medium", InterfaceBold, Learning);

    /// <summary>For headings, buttons and forms only: its I and l look alike.</summary>
    public static readonly Font Interface = Font.Named("Fredoka-Regular", InterfaceBold, Learning);
}

using System.CommandLine;
using Tembra.Art.Theme;

namespace Tembra.Tools.Shots;

/// <summary>Draws the icon of the Windows program at all the sizes that a desktop shows.</summary>
public sealed class IconCommand : Command
{
    private static readonly int[] Sizes = [16, 20, 24, 32, 40, 48, 64, 256];

    private readonly Argument<string> file = new("FILE") { Description = "The .ico file to write." };

    public IconCommand()
        : base("icon", "Draw the program's icon.")
    {
        Add(file);
        SetAction(line => Run(line.GetRequiredValue(file)));
    }

    private static void Run(string path)
    {
        byte[][] pictures = [.. Sizes.Select(size => ImageCodec.ToPng(AppIcon.Draw(size)))];
        using var icon = new BinaryWriter(File.Create(path));
        WriteHeader(icon, pictures);
        foreach (var picture in pictures)
            icon.Write(picture);
    }

    private static void WriteHeader(BinaryWriter icon, byte[][] pictures)
    {
        const short IsIcon = 1;
        const short Planes = 1;
        const short BitsPerPixel = 32;
        const int HeaderBytes = 6;
        const int EntryBytes = 16;

        icon.Write((short)0);
        icon.Write(IsIcon);
        icon.Write((short)pictures.Length);
        var position = HeaderBytes + EntryBytes * pictures.Length;
        foreach (var (size, picture) in Sizes.Zip(pictures))
        {
            // 256 does not fit into a byte, and is written as 0.
            icon.Write((byte)size);
            icon.Write((byte)size);
            icon.Write((short)0);
            icon.Write(Planes);
            icon.Write(BitsPerPixel);
            icon.Write(picture.Length);
            icon.Write(position);
            position += picture.Length;
        }
    }
}

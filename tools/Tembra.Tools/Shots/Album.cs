/*
 * Takes the shots of one source that pass any filter, saves their pictures and words, and compares
 * them with an earlier run. Tasks has to be enumerated first, as it fills the list of names on
 * which HasShots, Finish and Compare rely. Each task writes its files through Save, so Finish and
 * Compare should follow only when the tasks have run.
 */
using SkiaSharp;

namespace Tembra.Tools.Shots;

/// <summary>The wanted shots of one source, saved in a folder of its name.</summary>
internal sealed class Album(ShotSource source, IReadOnlyList<ShotFilter> filters, string folder)
{
    private const string Changes = "changes";

    private readonly List<string> names = [];

    public bool IsShared => source.IsShared;

    /// <summary>Known once the tasks have been listed.</summary>
    public bool HasShots => names.Count > 0;

    /// <summary>Each takes one shot, and tells whether it worked.</summary>
    public IEnumerable<Func<bool>> Tasks()
    {
        // Shots are fetched lazily, and a source may move its game on between them, so run each
        // task before asking for the next. A second enumeration would add the names again.
        foreach (var shot in source.Shots().Where(shot => filters.Any(filter => filter.Wants(shot))))
        {
            names.Add(shot.Name);
            yield return () => Save(shot);
        }
    }

    /// <summary>Makes contact sheets, unless each shot is a page already.</summary>
    /// <returns>How many pictures there are.</returns>
    public int Finish()
    {
        // A shot that failed or had nothing to render is in the list too, but may have no picture.
        var found = names.FindAll(name => File.Exists(PathOf(name, ".png")));
        if (source.IsPage)
            return found.Count;
        using var sheets = new ContactSheets(Path.Combine(folder, source.Name));
        foreach (var name in found)
        {
            using var image = SKImage.FromEncodedData(PathOf(name, ".png"));
            sheets.Add(name, image);
        }
        return found.Count;
    }

    /// <summary>Names the shots whose picture or words were others in an earlier run, and draws both.</summary>
    public void Compare(string earlier)
    {
        var (before, after) = (Path.Combine(earlier, source.Name), Path.Combine(folder, source.Name));
        var changes = Path.Combine(folder, Changes);
        // Only names from this run are checked, so a shot that exists only in the earlier run is
        // not reported.
        var changed = names.FindAll(name =>
            !IsSame(before, after, name + ".png") || !IsSame(before, after, name + ".txt")
        );
        changed.ForEach(name => Console.WriteLine($"{source.Name}/{name}"));
        changed.AsParallel().ForAll(name => DrawBoth(before, after, name + ".png", Path.Combine(changes, source.Name)));
        Console.WriteLine(
            $"{changed.Count} of {names.Count} {source.Name} have changed{(changed.Count > 0 ? $": {changes}" : ".")}"
        );
    }

    private void DrawBoth(string before, string after, string file, string changes)
    {
        // A shot that is new counts as changed, but there is no pair to draw.
        if (!File.Exists(Path.Combine(before, file)) || !File.Exists(Path.Combine(after, file)))
            return;
        using var old = SKImage.FromEncodedData(Path.Combine(before, file));
        using var @new = SKImage.FromEncodedData(Path.Combine(after, file));
        using var both = source.IsPage ? StorySheet.DrawChanges(old, @new) : Stack(old, @new);
        if (both is not null)
            Png.Save(both, Path.Combine(changes, file));
    }

    private static SKImage Stack(SKImage above, SKImage below)
    {
        // The earlier picture goes on top, and the wider of the two sets the width: 300×200 and
        // 320×100 give 320×300.
        using var both = SKSurface.Create(
            new SKImageInfo(Math.Max(above.Width, below.Width), above.Height + below.Height)
        );
        both.Canvas.DrawImage(above, 0, 0, SKSamplingOptions.Default);
        both.Canvas.DrawImage(below, 0, above.Height, SKSamplingOptions.Default);
        return both.Snapshot();
    }

    private static bool IsSame(string before, string after, string file)
    {
        var (old, @new) = (Path.Combine(before, file), Path.Combine(after, file));
        // A file that neither run has counts as the same, as with a shot without words; one that
        // only one run has counts as changed. Pictures are compared by their encoded bytes, not by
        // pixels.
        return File.Exists(old) == File.Exists(@new)
            && (!File.Exists(old) || File.ReadAllBytes(old).AsSpan().SequenceEqual(File.ReadAllBytes(@new)));
    }

    /// <summary>One game that fails does not keep the others from being seen.</summary>
    private bool Save(Shot shot)
    {
        try
        {
            using var image = shot.Render();
            // Nothing to draw is no failure, but then no words, things or singles are saved
            // either.
            if (image is null)
                return true;
            Png.Save(image, PathOf(shot.Name, ".png"));
            // WriteAllText makes no folders, so the source's folder has to exist by now.
            if (shot.Words?.Invoke() is { } words)
                File.WriteAllText(PathOf(shot.Name, ".txt"), words);
            if (shot.Things?.Invoke() is { } things)
                File.WriteAllText(PathOf(shot.Name, ".things"), things);
            // Singles go into a folder named after the shot, numbered from 01, and each is
            // disposed once saved.
            foreach (var (index, single) in (shot.Singles?.Invoke() ?? []).Index())
                using (single)
                    Png.Save(single, PathOf(Path.Combine(shot.Name, $"{index + 1:00}"), ".png"));
            return true;
        }
        catch (Exception failure)
        {
            // Only the first line of the message is printed, and the result tells the caller that
            // this shot failed.
            Console.Error.WriteLine($"{source.Name}/{shot.Name}: {failure.Message.Split('\n')[0]}");
            return false;
        }
    }

    private string PathOf(string name, string extension) => Path.Combine(folder, source.Name, name + extension);
}

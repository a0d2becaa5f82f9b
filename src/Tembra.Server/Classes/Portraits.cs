using Tembra.Server.Storage;

namespace Tembra.Server.Classes;

/// <summary>
/// Children find their place by their picture, and without one they may not play. So a child without a photo gets a
/// drawn portrait that no classmate has.
/// </summary>
internal sealed class Portraits(Database db, BackendOptions options)
{
    private readonly List<string> all = [.. options.Pictures.Portraits.Select(portrait => portrait.Name)];

    /// <summary>For children from before there were enough portraits, or whose portrait is no longer drawn.</summary>
    public void GiveToAllWithout()
    {
        var withoutPhoto = db.Query(
            $"SELECT id, picture_path FROM users WHERE role = 'Child' AND picture_path NOT IN (SELECT name FROM pictures)"
        );
        foreach (var child in withoutPhoto.Where(child => !all.Contains(child.Text("picture_path"))))
        {
            db.Execute($"UPDATE users SET picture_path = '' WHERE id = {child.Int("id")}");
            Give(child.Int("id"));
        }
    }

    /// <summary>
    /// Leaves a photo as it is, and a portrait too unless somebody in the child's class has the same one.
    /// </summary>
    public void Give(int child)
    {
        var own = db.First($"SELECT picture_path, classroom_id FROM users WHERE id = {child}")!;
        var taken = db.Query(
                $"SELECT picture_path FROM users WHERE classroom_id = {own.Int("classroom_id")} AND id <> {child}"
            )
            .ConvertAll(classmate => classmate.Text("picture_path"));
        var current = own.Text("picture_path");
        if (all.Count == 0 || current != "" && !(all.Contains(current) && taken.Contains(current)))
            return;

        var portrait = all.Find(name => !taken.Contains(name)) ?? all[child % all.Count];
        db.Execute($"UPDATE users SET picture_path = {portrait} WHERE id = {child}");
    }
}

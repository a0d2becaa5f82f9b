/*
 * Checks that the app still starts and lets a child into a game when files of an earlier sitting
 * are damaged. One sitting is played and its files are copied into memory. Then, for each kind of
 * file in turn, the app is restarted on that copy with only this kind spoilt.
 */
using Tembra.Playtesting;

namespace Tembra.Journey.Tests;

public sealed class DamagedFileTests : IDisposable
{
    private const string BackendFolder = "backend";
    private const double Frame = 0.2;

    /// <summary>
    /// Each Restart hands back another app, which replaces this one, so Dispose closes the latest.
    /// </summary>
    private TestApp app = new(ShortCurriculum.Use) { FrameTime = Frame };

    public enum Damage
    {
        CutShort,
        Noise,
    }

    public void Dispose() => app.Dispose();

    /// <summary>
    /// The files are those that a sitting leaves behind, with a result, an avatar and its picture still unsent.
    /// </summary>
    [Theory]
    [InlineData(Damage.CutShort)]
    [InlineData(Damage.Noise)]
    public void Tembra_starts_and_a_child_gets_into_a_game_whichever_file_is(Damage damage)
    {
        // With these answers lost, the sitting ends with work still waiting to be sent.
        Array.ForEach(["sessionsave", "addavatarimage"], app.Network.LoseAnswers);
        new Visitor(app) { Hurries = true }.GoOnUntil(() => app.State() == UIState.noInternetState);
        app.Store.transactionControllerAvatar.AddAndSave(app.Store.play_child_avatar!.avatar[0]);

        Dictionary<string, byte[]> intact = [];
        // The copy is made inside the restart, between the two runs.
        app = app.Restart(folder => intact = FilesIn(folder).ToDictionary(file => file, File.ReadAllBytes));
        var victims = intact.Keys.Where(file => !file.Contains(BackendFolder)).GroupBy(KindOf).ToList();
        // Without this check the test would pass with nothing to spoil if a sitting stopped
        // leaving these files.
        Assert.Superset(
            new HashSet<string> { "preferences.json", "transactionsession.bin", ".bundle" },
            victims.Select(kind => kind.Key).ToHashSet()
        );

        Assert.All(
            victims,
            kind =>
            {
                app = app.Restart(folder =>
                {
                    // Starting from the intact copy each time keeps damage from one round out of
                    // the next.
                    Array.ForEach(FilesIn(folder), File.Delete);
                    foreach (var (file, bytes) in intact)
                    {
                        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                        File.WriteAllBytes(file, kind.Contains(file) ? Spoil(bytes, damage) : bytes);
                    }
                });
                app.FrameTime = Frame;
                new Visitor(app).GoOnUntil(() =>
                    app.State() == UIState.gameState && World.Find<GameController>() is not null
                );
            }
        );
    }

    private static string[] FilesIn(string folder) => Directory.GetFiles(folder, "*", SearchOption.AllDirectories);

    /// <summary>All bundles are spoilt at once, and so are all pictures.</summary>
    private static string KindOf(string file) =>
        Path.GetExtension(file) is ".bundle" or ".png" or ".jpg" ? Path.GetExtension(file) : Path.GetFileName(file);

    private static byte[] Spoil(byte[] bytes, Damage damage)
    {
        if (damage == Damage.CutShort)
            return bytes[..(bytes.Length / 2)];
        // Even an empty file gets 64 bytes of noise. The seed is the file's length, so a failing
        // run can be repeated with the same bytes.
        var noise = new byte[Math.Max(bytes.Length, 64)];
        new Random(bytes.Length).NextBytes(noise);
        return noise;
    }
}

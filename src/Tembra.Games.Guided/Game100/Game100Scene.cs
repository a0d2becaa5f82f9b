/*
 * Sets out a tree with each round's oranges and has them counted by tapping before the question is
 * answered from the crates. The counts are read once from the lesson and feed everything: the
 * controller's fruitCount, the length of the number clips and badges, and how many oranges are
 * placed. The controller receives two times for each round, the start of the reminder section as
 * its prompt and the start of the question as the point to continue from. All sections are
 * therefore created before it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.FruitCounting;

namespace Tembra.Games.Guided.Game100;

/// <summary>By the field, the child counts the oranges on a tree and taps the crate that says how many.</summary>
public sealed class Game100Scene() : GuidedScene(100, Setting.Field, new HowMany(level: 2, Pictures.Orange))
{
    private const int PerRow = 5;
    private const float Spacing = 1.55f;

    private static readonly Vector2 Crown = new(0, 2.1f);

    private static readonly Sprite Tree = Drawn.Sprite(
        "fruit tree",
        s => s.BroadTree(0, 282, 740, height: 490, crown: 378, Paints.Evergreen.Light(0.1f))
    );

    public override Sprite Icon => Pictures.Orange;

    protected override Line Story => new("The oranges are ripe!", "¡Las naranjas ya están maduras!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        stage.Rounds[0].Group.Active = true;
        stage.Prop(Tree, Crown, order: -15);
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Layout = Layout.Ground(y: -3.8f),
                Size = new(2.6f, 2.1f),
            }
        );
        // Sorted by quantity, so the answers line up from the smallest number to the largest,
        // whatever order the rounds had.
        stage.Reunites(
            stage.Rounds.OrderBy(round => round.Lesson.Quantities[0].Count).Select(round => round.Answer),
            level: -3.8f,
            step: 1.95f,
            size: 1.7f
        );

        var asking = stage.Each(round => stage.AskAfterActivity(round));
        var reminders = stage.Each(round => round.Section("question prompt", game => game.PromptFinished));
        var counts = stage.Each(round => round.Lesson.Quantities[0].Count);
        // Clips and badges reach up to the largest count of any round, since one controller serves
        // all rounds.
        stage.Controller(
            new Game_GP100_FruitInteraction
            {
                fruitCount = counts,
                characterAudio = stage.Rig.Voice,
                numberAudioClips = stage.SpokenNumbers(counts.Max()),
                numberSprites = Badges.UpTo(counts.Max()),
                propmtTimings = [.. reminders.Select(section => section.Start)],
                continueTimings = [.. asking.Select(section => section.Start)],
            }
        );
        foreach (var round in stage.Rounds)
        {
            // Exactly as many as fruitCount says for this round; with fewer, the count could not
            // be completed.
            SceneObject[] oranges =
            [
                .. Places(counts[round.Index]).Select(at => stage.Fruit(round, Pictures.Orange, at, 1.3f)),
            ];
            stage.CountsFirst(round, oranges, round.Prompt, asking[round.Index]);
            reminders[round.Index].Speech.Say(round.Lesson.Question + round.Lesson.Hint);
        }
    }

    /// <summary>In one or two loose rows, which a child can keep track of.</summary>
    private static IEnumerable<Vector2> Places(int count)
    {
        // Up to 4 oranges stay in one row; 5 or more make two. Columns are the count divided by
        // the rows, rounded up: 4 gives 4 columns and a width of 6.2, 5 gives (5 + 1) / 2 = 3
        // columns and 4.65, and 9 gives 5 columns.
        var rows = count > PerRow - 1 ? 2 : 1;
        var area = Bounds.Around(Crown, new Vector2(Spacing * ((count + rows - 1) / rows), 1.7f * rows));
        return Layout
            .Grid((count + rows - 1) / rows, area)
            .Places(count, 0)
            .Select((place, index) => place + Vector2.UnitY * (index % 2 == 0 ? 0.12f : -0.12f));
    }
}

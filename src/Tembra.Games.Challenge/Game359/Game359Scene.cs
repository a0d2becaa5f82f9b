/*
 * Shows a closed stone door with five sockets, and a slot row in which the child puts the answers.
 * Each round's gem is parented to the door, which is parented to a hinges object, so narrowing the
 * hinges in the ending takes door and gems along and bares the chest behind. After that the
 * answers are laid out in rows.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SlotRows;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game359;

/// <summary>
/// In the cave, three answers in the right order work the lock of a stone door, which gives up a gem each time.
/// </summary>
public sealed class Game359Scene() : ChallengeScene(359, Setting.Cave.Without("crystals"), new ThreeRiddles(level: 2))
{
    /// <summary>Until it is seen from its edge.</summary>
    private static readonly AnimationClip SwingOpen = new AnimationClip("swing open", 1.2f, ClipEnd.Hold)
        .Eased(Ease.InOutQuad)
        .Stretch("", (0, 1, 1), (1.2f, 0.03f, 1));

    private static readonly Sprite Door = Drawn.Sprite(
        "stone door of riddles",
        s =>
        {
            Ink stone = 0x9A8FC4;
            s.Bold(Curve("M-410 24V-250Q-410-400 0-400T410-250V24Z"), stone.Dark(0.2f), 8);
            s.Bold(Curve("M-384 24V-246Q-384-376 0-376T384-246V24Z"), stone, 0);
            foreach (var hinge in (int[])[-266, -44])
                s.Bold(Box(-396, hinge, 84, 24, 6) + Disc(-312, hinge + 12, 17), Paints.Steel, 4);
            s.Bold(Disc(357, -148, 13), Paints.Lemon, 3);
            s.Edge(Disc(357, -126, 17), Paints.Lemon.Contour, 9);
            s.Edge(Disc(357, -126, 17), Paints.Lemon, 5);
            // Sockets 88 apart and 300 up fit the gems in Build at 80 pixels to a unit: 88 / 80 =
            // 1.1 between them, and 300 / 80 - 0.9 = 2.85 for their height.
            for (var socket = -2; socket <= 2; socket++)
                s.Flat(Disc(88 * socket, -300, 33), stone.Dark(0.4f));
        }
    );

    public override Sprite Icon => Pictures.Gem;

    protected override Line Story =>
        new("This door has a lock made of riddles!", "¡Esta puerta tiene un candado de adivinanzas!");

    protected override void Build(Stage stage)
    {
        // The door narrows towards this point and not towards its own middle. A gem at x = 0 is 4
        // away from it and ends 4 * 0.03 = 0.12 away, at -3.88.
        var hinges = new SceneObject("Hinges", stage.Play) { Position = new(-4, 0) };
        var door = stage.Prop(Door, new Vector2(0, -0.9f), parent: hinges, order: -9);
        new SlotRow(_ => Holders.Stone) { SlotLevel = 0.7f, HomeLevel = -2.6f }.Build(stage);
        stage.Earns(
            round => stage.Prop(Pictures.Gem, new Vector2(stage.InRow(round, 1.1f), 2.85f), size: 0.75f, door),
            Sounds.Magic
        );
        // Order -12 keeps the chest hidden behind the door at -9 until the door opens.
        stage.Prop(Chests.OfGold, new Vector2(0, -0.8f), size: 2.6f, order: -12);
        stage.Ending.Before.Sound(Sounds.Thud).Play(hinges, SwingOpen).Wait(SwingOpen.Duration);
        // An answer that is right in several rounds is laid out once.
        var answers = stage.Rounds.SelectMany(round => round.Lesson.Right).DistinctBy(answer => answer.Value);
        var stones = Mounting.All([.. answers.Select(answer => answer.Picture)], _ => Holders.Stone);
        // Five stones to a row: with seven, the first five stand at -2.7 and the other two at
        // -4.15.
        foreach (var (row, some) in stones.Chunk(5).Index())
            stage.Reunites(some.Select(stone => stone.Whole), level: -2.7f - 1.45f * row, step: 1.7f, size: 1.55f);
    }
}

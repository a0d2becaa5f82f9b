using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game360;

/// <summary>
/// On the farm, the child loads the trailer in the order in which things are made, and the tractor honks.
/// </summary>
public sealed class Game360Scene()
    : ChallengeScene(360, Setting.Farm.Without("barn", "hay"), new FirstNextLast(level: 4))
{
    private const float Road = -1.35f;
    private const float Middle = 1.3f;

    /// <summary>Where things stand in the end: on the trailer, and in two rows before it.</summary>
    private static readonly float[] Levels = [Road + 0.86f, -3, -4.5f];

    private static readonly Sprite Trailer = Drawn.Sprite(
        "farm trailer",
        s => s.FlatWagon(0, 0, 624, deck: 66, Paints.Leaves)
    );

    public override Sprite Icon => Pictures.Tractor;

    protected override Line Story => new("So many things come from the farm!", "¡De la granja vienen muchas cosas!");

    protected override void Build(Stage stage)
    {
        // In the end each thing has its column, from what gives it on the trailer to what is made of it.
        foreach (var round in stage.Rounds)
        foreach (var (made, level) in round.Lesson.Right.Zip(Levels))
            stage.Reunites([made.Picture], level, size: 1.3f, middle: Middle + stage.InRow(round, 1.5f));
        stage.Prop(Trailer, new Vector2(Middle, Road), order: -8);
        var tractor = stage.Standing(Pictures.Tractor, new Vector2(-3.95f, Road), size: 2.2f, order: -7);
        new SlotRow(FrameProps.Crate)
        {
            SlotLevel = Road + 1.85f,
            HomeLevel = -2.75f,
            Width = 7.6f,
            Middle = Middle,
        }.Build(stage);
        stage
            .Every(round => round.Correct.Before)
            .Play(tractor, Motions.Hop)
            .Sound(Sounds.Horn)
            .Effect(Fx.Poof, tractor.Position + new Vector2(0.3f, 2.4f));
    }
}

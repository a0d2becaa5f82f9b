/*
 * Puts presents on a table, with a cake beside them that takes the star with the right number.
 * SetOut builds a round's presents and returns an invisible box around them, which becomes a
 * second drop target for each option. A right star then appears on the cake at a fixed place and
 * scale, where the controller lets it glide from the spot of the drop. The cake, the table and the
 * controller are shared by all rounds, while presents and shelves belong to their round's group.
 */
namespace Tembra.Games.Guided.Game102;

/// <summary>
/// In the kitchen, the child counts the presents and puts the star with their number on the birthday cake.
/// </summary>
public sealed class Game102Scene() : GuidedScene(102, Setting.Kitchen, new HowMany(level: 2, Pictures.Gift))
{
    private const float TableTop = 0.1f;
    private const float ShelfLevel = 2.1f;
    private const float GiftsAt = -1.75f;
    private const float GiftSize = 1.16f;
    private const float StarSize = 0.75f;
    private static readonly Vector2 OnCake = new(2.7f, 1.2f);

    private static readonly Holder Star = new(
        Holders.Star.Sprite.Resting(Posture.Stands),
        Composed.Around(0, 10, 96, 92)
    );

    public override Sprite Icon => Pictures.Cake;
    protected override Line Story => new("We are having a birthday party!", "¡Tenemos una fiesta de cumpleaños!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.Prop(stage.Furniture.Table(780, 130).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -12);
        stage.OwnSubjects();
        var cake = stage.StandingZone(Pictures.Cake, new Vector2(OnCake.X, TableTop), size: 3);
        stage.Controller(new GP_Game_102_ChallengeController());
        stage.HowToPlay = new Line("Drag the number onto the cake.", "Arrastra el número al pastel.");
        stage.Options(
            new()
            {
                On = Star,
                Size = new(2.1f),
                Layout = Layout.Ground(y: -3.8f, width: 8.4f),
                DropOn = [cake],
            }
        );
        // The last one is on the cake.
        stage.Reunites(stage.Rounds.SkipLast(1).Select(round => round.Answer), level: -3.8f, step: 2.1f);
        foreach (var round in stage.Rounds)
        {
            var gifts = SetOut(stage, round);
            // Whoever puts the number to what she has counted is right, too.
            foreach (var option in round.Options)
                option.Record.targetObjData =
                [
                    .. option.Record.targetObjData,
                    option.Record.targetObjData[0] with
                    {
                        targetObject = gifts,
                    },
                ];
            // Index 0 is still the cake's own entry, as the one for the presents was added behind
            // it. The controller reads this position as the end of its glide, so it must be set
            // before play.
            var star = round.Right.Record.targetObjData[0].spriteObject!;
            (star.Position, star.Scale) = (OnCake, new(StarSize));
            round.Prompt.Speech.Say(stage.HowToPlay);
            round.Correct.Before.Effect(Fx.Confetti, OnCake).Play(cake, Motions.Squash);
        }
    }

    /// <summary>The presents stand on the table, and half of them on a shelf if there are more than five.</summary>
    /// <returns>The place that they take up.</returns>
    private static SceneObject SetOut(Stage stage, StagedRound round)
    {
        var count = round.Lesson.Quantities[0].Count;
        // The table gets the larger half: 7 presents make 4 below and 3 above, 6 make 3 and 3,
        // while 5 all stay on the table.
        var below = count > 5 ? (count + 1) / 2 : count;
        if (count > below)
            stage.Shelf(480, new Vector2(GiftsAt, ShelfLevel), round.Group, order: -12);
        Put(below, TableTop);
        // With up to five presents this asks for 0 places, and no shelf has been built.
        Put(count - below, ShelfLevel);
        var place = new SceneObject("Gifts", round.Group) { Position = new Vector2(GiftsAt, TableTop) };
        // Spans the lower row, which is never the shorter one, and reaches up past the shelf if
        // there is one. For 7 presents that is 4.64 by 3.16, for 5 it is 5.8 by 1.16.
        var size = new Vector2(GiftSize * below, count > below ? ShelfLevel - TableTop + GiftSize : GiftSize);
        // Moved up by half its height, so the box rises from the table top instead of being
        // centred on it. It takes no pointer, being there for drops only.
        place.Add(
            new BoxCollider
            {
                Size = size,
                Offset = Vector2.UnitY * size.Y / 2,
                TakesPointer = false,
            }
        );
        return place;

        void Put(int gifts, float level)
        {
            // The width grows with the number, so presents keep the same spacing in both rows and
            // stay centred on GiftsAt.
            foreach (var feet in Layout.Row(level, width: GiftSize * gifts, GiftsAt).Places(gifts, 0))
                stage.Standing(Pictures.Gift, feet, size: 1.2f, round.Group);
        }
    }
}

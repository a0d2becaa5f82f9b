/*
 * Builds a picture-ordering game from a board, a plaque that shows each round's story and a row of
 * slots, then swaps in a taller board at the end with a column of pictures for each story.
 */
using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game1322;

/// <summary>In the tree house, the child retells who came when.</summary>
public sealed class Game1322Scene() : ChallengeScene(1322, Setting.TreeHouse.Without("cabin"), new StoryOrder(level: 1))
{
    private const float Level = 0.75f;

    public override Sprite Icon => Pictures.Squirrel;

    protected override Line Story =>
        new("Help me put my story pictures back in order!", "¡Ayúdame a ordenar los dibujos de mis cuentos!");

    protected override void Build(Stage stage)
    {
        stage.Prop(SlotRow.Board(740, 250, legs: 70), new Vector2(0, Level), order: -9);
        var plaque = new Vector2(0, Level + 2.3f);
        stage.Ending.Before.Fade(stage.Prop(SlotRow.Board(160, 140, legs: 0), plaque, order: -10), 0);
        foreach (var round in stage.Rounds)
            stage.Prop(round.Lesson.Told!, plaque, size: 1.25f, round.Group, order: -8);
        new SlotRow(_ => Holders.Frame) { SlotLevel = Level }.Build(stage);

        // At last each story has its column, with whoever came first at the top.
        stage.Ending.Before.Show(
            stage.Prop(SlotRow.Board(740, 360, legs: 70), new Vector2(0, Level + 0.5f), order: -7).Hidden()
        );
        // The heights are 2.6, 1.25 and -0.1 for places 0, 1 and 2, so the middle row lies on the
        // centre of the tall board, at Level + 0.5.
        for (var place = 0; place < 3; place++)
            stage.Exhibits(
                stage.Each(round => round.Lesson.Right[place].Picture),
                new Vector2(0, Level + 1.85f - 1.35f * place),
                step: 1.5f
            );
    }
}

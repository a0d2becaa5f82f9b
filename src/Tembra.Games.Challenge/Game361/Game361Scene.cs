/*
 * Sets out a wish on a cloud, a row of slots on a board, and the letters to spell it with. A
 * correct answer spins the fairy and earns a butterfly, and the exhibits show each round's picture
 * with its word. Board, slots and cards share SlotLevel, so they have to be moved together.
 */
using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game361;

/// <summary>
/// In the glade, the child spells what the fairy wishes for, and each spell brings a butterfly.
/// </summary>
public sealed class Game361Scene()
    : ChallengeScene(361, Setting.MushroomGlade.Without("giant mushroom"), new SpellTheWord(level: 2))
{
    private const float SlotLevel = 0.3f;

    public override Sprite Icon => Actor.Fairy.Portrait;

    protected override Line Story =>
        new(
            "The fairy's spells only work when they are spelled right!",
            "¡La magia del hada solo funciona con las letras en orden!"
        );

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new(0.6f, 3.1f), new(3.8f, 2.9f)),
                Motion = Motions.Bob,
            }
        );
        stage.Prop(SlotRow.Board(780, 214, legs: 34), new Vector2(0, SlotLevel), order: -9);
        // The word on a card is the right letters joined in their order in the lesson: "c", "a",
        // "t" gives "cat".
        stage.Exhibits(
            stage.Each(round =>
                Cards.Labelled(
                    round.Lesson.Shown[0],
                    string.Concat(round.Lesson.Right.Select(letter => letter.Value)),
                    Hue.At(round.Index)
                )
            ),
            new Vector2(0, SlotLevel),
            step: 1.9f
        );
        new SlotRow(Holders.Flower)
        {
            SlotLevel = SlotLevel,
            HomeLevel = -2.6f,
            Width = 9,
        }.Build(stage);
        var fairy = stage.Prop(Actor.Fairy.Portrait, new Vector2(-2.6f, 2.9f), size: 1.9f).Animated(Motions.Bob);
        stage.Every(round => round.Correct.Before).Play(fairy, Motions.Spin).Effect(Fx.Sparkle, fairy);
        // The butterflies zigzag to the right by the round's index: 0 is at (3.2, 2.5), 1 at (3.8,
        // 3.2) and 2 at (4.4, 2.5).
        stage.Earns(
            round =>
                stage
                    .Prop(
                        Pictures.Butterfly,
                        new Vector2(3.2f + 0.6f * round.Index, 2.5f + 0.7f * (round.Index % 2)),
                        size: 0.7f
                    )
                    .Animated(Motions.Bob),
            Sounds.Magic
        );
    }
}

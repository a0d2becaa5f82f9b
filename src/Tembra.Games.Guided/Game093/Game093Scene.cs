/*
 * Builds a sorting scene: a land card on the left, a water card on the right, and one animal for
 * each round that arrives below them. Each round also has a small hidden copy of its animal at its
 * place on the right card, and the controller shows that copy when the animal gets there. The
 * first round opens with an introduction that dims one card while the other is named. Side 0 is
 * left and side 1 is right in the cards, the middles and the controller's fields, so these must
 * keep the same order.
 */
using Tembra.Games.Guided.Sets.TwoSides;
using static Tembra.Art.Props.HabitatArt;

namespace Tembra.Games.Guided.Game093;

/// <summary>
/// On the coast, animals arrive one by one, and the child takes each to the land picture or the water picture.
/// </summary>
public sealed class Game093Scene() : GuidedScene(93, Setting.Coast, new TwoGroups(level: 1))
{
    private const float AnimalSize = 2.3f;
    private static readonly Vector2 Arrival = new(0, -2.75f);
    private static readonly Vector2[] Middles = [new(-2.75f, 1.45f), new(2.75f, 1.45f)];
    /// <summary>
    /// Offsets from a card's middle, one for each animal on that side. The animal at place 2 on
    /// side 1 goes to (2.75, 1.45) + (1.35, -0.6) = (4.1, 0.85). A side with more than three
    /// animals would run past the end of this array.
    /// </summary>
    private static readonly Vector2[] Spots = [new(0, -0.25f), new(-1.35f, -0.6f), new(1.35f, -0.6f)];

    /// <summary>They are small beside the others, which an orca or an elephant must not seem.</summary>
    private static readonly Sprite[] SmallAnimals = [Pictures.Fish, Pictures.Jellyfish];

    protected override Line Story =>
        new("One by one, the animals come to find their homes.", "Uno por uno, los animales vienen a buscar su hogar.");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        SceneObject[] cards = [.. ((Sprite[])[Land, Water]).Zip(Middles, (card, middle) => Card(stage, card, middle))];
        // It lies over the left card only. The controller switches it on with its pulse when
        // challenge 2 opens, and off once the animal is placed or the challenge is lost.
        var highlight = stage.Prop(Marks.Chosen(new(4.75f, 3.4f)), Middles[0], order: -4).Hidden();
        var game = stage.Controller(
            new GP_Game_093_ChallengeController
            {
                leftCard = [cards[0].Picture()],
                rightCard = [cards[1].Picture()],
                leftHighlight = highlight,
                leftPulse = highlight.Add(
                    new ObjPulse
                    {
                        invOmega = 1,
                        amplitude = 0.03f,
                        shouldPulseOnAwake = false,
                    }
                ),
                target = stage.Each(round =>
                    stage
                        .Prop(
                            round.Lesson.Shown[0],
                            Middles[stage.SideOf(round)] + Spots[stage.PlaceOnSide(round)],
                            SizeInPicture(round.Lesson.Shown[0]),
                            order: 2
                        )
                        .Hidden()
                ),
            }
        );
        // Each round offers a single animal, which is why the controller can refer to it as option
        // 0. All of them arrive at the same spot.
        foreach (var round in stage.Rounds)
        {
            var animal = stage.Prop(
                Cards.Picture(round.Lesson.Shown[0], Hue.At(round.Index)),
                Arrival,
                AnimalSize,
                round.Group
            );
            stage.SortsInto(round, animal.AsOption(), cards, placed: null);
        }
        stage.RevealOptions = game.FadeInInteractionOpt;
        var first = stage.Rounds[0];
        // Signal 0 dims the right card to half while the land is named, 1 dims the left card for
        // the water, and 2 brings both back to full before the child sorts.
        first
            .Question.Before.Signal(() => game.FadeOutIntroCard(0))
            .Say(new Line("Here is the land.", "Aquí está la tierra."))
            .Signal(() => game.FadeOutIntroCard(1))
            .Say(new Line("Here is the water.", "Aquí está el agua."))
            .Signal(() => game.FadeOutIntroCard(2));
        // The option is swapped for its copy on the card. Signal 3 moves the sparkle to that place
        // and so has to come before the sparkle plays.
        first
            .Correct.Before.Hide(first.Right.Object)
            .Show(game.target[0])
            .Signal(() => game.FadeOutIntroCard(3))
            .Signal(() => game.sparkle!.Play())
            .Sound(Sounds.Splash);
        stage.Ending.Before.Signal(game.ChangeMouth);
    }

    /// <summary>
    /// Most animals come out at 2.3 * 0.56 = 1.288, matching the scale to which the controller
    /// shrinks the option. A fish or a jellyfish gets 1.288 * 0.6, about 0.77.
    /// </summary>
    private static float SizeInPicture(Sprite animal) =>
        AnimalSize * GP_Game_093_ChallengeController.PlacedSize * (SmallAnimals.Contains(animal) ? 0.6f : 1);

    /// <summary>
    /// The middles are 5.5 apart and the collider is 3 wide, so at scale 1 a strip of 2.5 between
    /// the cards belongs to neither.
    /// </summary>
    private static SceneObject Card(Stage stage, Sprite picture, Vector2 middle)
    {
        var card = stage.Prop(picture, middle, order: -5);
        // What is let go between the two pictures is in neither.
        card.Add(new BoxCollider { Size = new(3, 2.6f), TakesPointer = false });
        return card;
    }
}

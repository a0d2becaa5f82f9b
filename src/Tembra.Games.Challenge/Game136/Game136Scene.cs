/*
 * Sets up a game in which three ships are reused in every round with new letters and hues. Build
 * files each offered letter in one sprite library, makes the ships, and gives the controller the
 * letters, colours and ship pictures it needs to relabel them. Ask then adds to each round its
 * answers, its turns and the landing of the right ship. The ships, the offered choices and the
 * hues all share one order, so position n means the same ship in each of them.
 */
namespace Tembra.Games.Challenge.Game136;

/// <summary>
/// On the moon, the child finds the spaceship with the partner of the letter on the monitor, and it lands.
/// </summary>
public sealed class Game136Scene() : ChallengeScene(136, Setting.Moon, new UpperAndLowerCase(level: 3))
{
    private const int Ships = 3;
    private const string Letters = "Letters";
    private const string Highlights = "Highlights";
    private const float LetterSize = 88;

    /// <summary>Of a capital letter and its partner side by side.</summary>
    private const float PairSize = 68;
    private const float Landed = 0.42f;
    private const float Parked = 0.6f;
    private const float LetterHeight = 0.45f;

    /// <summary>
    /// One place for each ship, in the order in which choices and hues are dealt out.
    /// </summary>
    private static readonly Vector2[] Places = Layout.Arc(y: 1.5f, rise: 0.9f).Places(Ships, 0);

    /// <summary>From left to right, so that no ship crosses another's way as they line up in the end.</summary>
    private static readonly Vector2[] Pads =
    [
        new(-4.3f, -2.8f),
        new(-2.9f, -2),
        new(-2.7f, -3.3f),
        new(2.7f, -3.3f),
        new(4.3f, -2.8f),
    ];

    public override Sprite Icon => Spacecraft.LetterSaucer(Hue.Orange);
    protected override Line Story =>
        new("Letters are flying to the moon! Help them land.", "¡Las letras vuelan a la luna! Ayúdalas a aterrizar.");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = FrameProps.Monitor(Hue.Blue), Area = Bounds.Around(new(0, -2.2f), new(3.2f)) });
        // Drawn once and kept, because the labels given to the controller and the answers offered
        // in Ask must agree on which choice sits at which position.
        var offered = stage.Each(round => round.Mixed(Ships));
        var library = new SpriteLibrary();
        // Each letter is filed twice with the same picture: "B" as "B" among the letters and as
        // "BL" among the highlights. The controller builds its labels with the same HighlightOf,
        // so the names must match. The pictures are white because the controller colours them
        // later.
        foreach (var letter in offered.SelectMany(choices => choices).Select(choice => $"{choice.Value}"))
        {
            var picture = Lettering.Of(letter, Color.White, LetterSize);
            library.Add(Letters, letter, picture).Add(Highlights, Game_136_OverrideScript.HighlightOf(letter), picture);
        }

        SceneObject[] ships = [.. Places.Select(place => Ship(stage, place, library))];
        // The letters are indexed by ship and then by round, but the colours and ship pictures by
        // round and then by ship. Swapping the two orders would still compile and mix up the
        // labels.
        stage.Controller(
            new Game_136_OverrideScript
            {
                letterSprite = [.. ships.Select(ship => ship.Part(Letters).Require<SpriteResolver>())],
                letterHighlight = [.. ships.Select(ship => ship.Part(Highlights).Require<SpriteResolver>())],
                letterHolder =
                [
                    .. ships.Select(
                        (_, place) => new LetterStringHolder([.. offered.Select(choices => $"{choices[place].Value}")])
                    ),
                ],
                colorHolder = stage.Each(_ => new ColorInfoHolder(
                    [.. ships.Select(_ => Palette.Text)],
                    [.. ships.Select(_ => Color.White)]
                )),
                spriteHolder = stage.Each(round => new SpriteInfoHolder([
                    .. HuesOf(round).Select(Spacecraft.LetterSaucer),
                ])),
                isColorChangeOppWise = true,
            }
        );
        stage.HowToPlay = Patter.TapIt;
        foreach (var round in stage.Rounds)
            Ask(stage, round, offered[round.Index], ships);
    }

    private static void Ask(Stage stage, StagedRound round, List<Choice> choices, SceneObject[] ships)
    {
        // The letter and its highlight are objects of their own, so they are listed with their
        // ship to fade along with it.
        foreach (var (ship, choice) in ships.Zip(choices))
            round.Offer(ship, choice, round.Lesson.Right.Contains(choice)).Data.overrideFadingSprites =
            [
                .. ship.Children,
                ship,
            ];
        var (right, pad) = (round.Right.Object, Pads[round.Index]);
        // The mistake is a tap on the first ship that is not right: position 1 if the right one is
        // at 0, otherwise position 0.
        round.Turns.Add(new Turn(Move.Tap(right), Move.Tap(ships.First(ship => ship != right))));

        // The ship that flies is needed again in the next round, so a hidden copy in the same hue
        // takes its place on the pad and stays there until the ending.
        var parked = stage.Prop(Spacecraft.LetterSaucer(HuesOf(round)[Array.IndexOf(ships, right)]), pad).Hidden();
        stage.Prop(Props.Shadow(220), pad - Vector2.UnitY * 1.2f, parent: parked, order: -1);
        var letter = $"{round.Right.Choice.Value}";
        var both = Print(letter.ToUpperInvariant() + letter.ToLowerInvariant(), PairSize).Hidden();
        // The landed ship carries the single letter until the ending, which swaps it for the pair,
        // such as "Bb".
        stage.Ending.Before.Hide(Print(letter, LetterSize)).Show(both);
        // Comes after the shadow and the letters are attached at full-size offsets, so that they
        // shrink together with the ship.
        parked.Scale = new Vector2(Landed);
        // Moving and shrinking both take one second, and the wait is just as long, so the copy
        // appears when the ship touches down, at the same size.
        round.Solved.After.Sound(Sounds.SlideDown).Move(right, pad, 1).Scale(right, Landed, 1).Wait(1).Show(parked);
        stage.Ending.Before.Move(parked, new Vector2(stage.InRow(round, 2), -3), 0.8).Scale(parked, Parked, 0.8);

        SceneObject Print(string text, float size) =>
            stage.Prop(
                Lettering.Of(text, Palette.Text, size),
                pad + Vector2.UnitY * LetterHeight,
                parent: parked,
                order: 1
            );

        // The landing leaves the right ship small and on its pad. Each ship hangs from its own
        // hover object, so a local position of zero brings it back to its place in the arc.
        round.Prepare(() =>
            Array.ForEach(ships, ship => (ship.LocalPosition, ship.Scale) = (Vector2.Zero, Vector2.One))
        );
    }

    /// <summary>
    /// Three hues in a row, starting two further on each round: 0, 1, 2 in the first round and 2,
    /// 3, 4 in the second. Used both for the ships and for the parked copy, which must match.
    /// </summary>
    private static Hue[] HuesOf(StagedRound round) => [.. Enumerable.Range(2 * round.Index, Ships).Select(Hue.At)];

    private static SceneObject Ship(Stage stage, Vector2 at, SpriteLibrary library)
    {
        // The bobbing belongs to this parent, which leaves the ship's own position free for the
        // flight to the pad.
        var hover = new SceneObject("Hover", stage.Play) { Position = at }.Animated(Motions.Bob);
        var ship = stage.Prop(Spacecraft.LetterSaucer(Hue.Blue), at, parent: hover).AsOption().Unseen().Hidden();
        // The highlight sits 0.05 to the right of the letter and 0.05 below it, and one order
        // behind, so it shows as an edge. Both start transparent, and the controller keeps that
        // alpha when it sets their colour.
        foreach (var (category, offset, order) in new[] { (Letters, 0f, 2), (Highlights, 0.05f, 1) })
        {
            var part = new SceneObject(category, ship) { LocalPosition = new Vector2(offset, LetterHeight - offset) };
            part.Add(new SpriteRenderer { Order = order, Alpha = 0 });
            part.Add(new SpriteResolver { Library = library, Category = category });
        }
        return ship;
    }
}

/*
 * Gives each round a bed and an animal, below blank clouds that serve as the options. Relabel lays
 * a letter and a green highlight over each cloud, with sprites that a shared library finds by
 * category and label. It reads the looks and objects of the options, so it has to run after
 * stage.Options. A right answer lights the letter and makes the animal hop; the solved round then
 * shows the sleeper and grows its blanket.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game026;

/// <summary>
/// At the campsite, each letter that the child finds sends one more animal to sleep, until all is quiet.
/// </summary>
public sealed class Game026Scene() : ChallengeScene(26, Setting.Campsite, new LetterNames(level: 1))
{
    private const string Letters = "Letters";
    private const string Highlights = "Highlights";
    private const float LetterSize = 1.5f;
    private const float CamperSize = 1.9f;

    private static Sprite Blanket(int number) =>
        Drawn.Sprite(
            $"blanket {number}",
            s =>
            {
                s.Bold(Curve("M-66 4Q-70-46-24-50H24Q70-46 66 4Z"), Paints.Bright(number), 6);
                s.Flat(Star(-34, -22, 10) + Star(0, -28, 9) + Star(34, -22, 10), Paints.Linen);
                // Two Zs, 16 and 22 wide, above the sleeper. As part of the blanket's picture they
                // appear together with it.
                s.Line("M58-182H74L58-166H74M76-212H98L76-190H98", Ink.White, 5);
            }
        );

    private static Sprite Bed(int number) =>
        Drawn.Sprite(
            $"bed {number}",
            s =>
            {
                s.Shadow(0, 4, 84);
                // Uses the same Bright(number) as the blanket, lightened by half, so that bed and
                // blanket match.
                s.Bold(Box(-66, -112, 132, 116, 26), Paints.Bright(number).Light(0.5f), 8);
                s.Bold(Box(-62, -160, 124, 78, 30), Ink.White, 8);
            }
        );

    protected override Line Story =>
        new(
            "It is nap time. A letter helps each animal fall asleep.",
            "Es hora de la siesta. Cada letra ayuda a dormir a un animal."
        );

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_026_OverrideScript());
        stage.Options(
            new()
            {
                On = Holders.Cloud,
                Size = new(3.2f),
                Layout = Layout.Arc(y: 1, rise: 1.2f),
                Motion = Motions.Bob,
                Children = [],
            }
        );
        Relabel(stage);
        stage.Exhibits(stage.Found(), new Vector2(0, 1.6f), step: 2);

        // Indexed by round, so a sixth round would need a sixth animal here.
        Actor[] campers = [Actor.Hedgehog, Actor.Mouse, Actor.Rabbit, Actor.Owl, Actor.Bear];
        var beds = stage.Each(round => new Vector2(stage.InRow(round, step: 2), -3.5f));
        foreach (var round in stage.Rounds)
            stage.Prop(Bed(round.Index), beds[round.Index], order: -1);
        var animals = stage.Each(round =>
            stage.Prop(campers[round.Index].In(Stance.Stands).OnItsFeet(), beds[round.Index], CamperSize)
        );
        foreach (var (round, animal) in stage.Rounds.Zip(animals))
        {
            var bed = beds[round.Index];
            var asleep = stage
                .Prop(campers[round.Index].In(Stance.Dozes).OnItsFeet(), bed, CamperSize, order: 1)
                .Hidden();
            // As a child of the hidden sleeper the blanket is not hidden by itself, and
            // Show(asleep) has to come before it grows.
            var blanket = stage.Prop(Blanket(round.Index), bed, parent: asleep, order: 2);
            // The wait lasts as long as the hop, so the steps after it start when the animal is
            // down again.
            round.Correct.Before.Play(animal, Motions.Hop).Wait(Motions.Hop.Duration);
            round.Solved.Before.Show(asleep).Play(blanket, Motions.GrowUp(foot: 0)).Sound(Sounds.Magic);
        }
        stage.Ending.Speech.Say(
            new Line("Hush! They are all asleep. Thank you!", "¡Silencio! Ya están dormidos. ¡Gracias!")
        );
    }

    /// <summary>The clouds stay blank, and their letters and highlights are changed by label.</summary>
    private static void Relabel(Stage stage)
    {
        var library = new SpriteLibrary();
        var options = stage.Rounds.SelectMany(round => round.Options).ToList();
        // A letter may turn up in several rounds, and DistinctBy keeps one entry for each label.
        // Letter and highlight are fitted to the same 3 by 1.5 box, so that one lies over the
        // other.
        foreach (var choice in options.Select(option => option.Choice).DistinctBy(Label))
            library
                .Add(Letters, Label(choice), choice.Picture.Fitted(2 * LetterSize, LetterSize))
                .Add(
                    Highlights,
                    Label(choice),
                    Lettering.Of(Label(choice), Palette.Green).Fitted(2 * LetterSize, LetterSize)
                );
        // The letter has a layer of its own, so the option's sprite is only the cloud; otherwise
        // the letter would be drawn twice.
        options.ForEach(option => option.Data.optionSprite = option.Look!.Holder);
        // The layers are made once, on the first round's options. The holder for place 0 lists the
        // label of Options[0] in round 0, round 1 and so on, so no round may have fewer options
        // than the first.
        var places = stage.Rounds[0].Options;
        var handler = stage.Rig.Root.Add(
            new LetterHandler
            {
                letterSprite = [.. places.Select(option => Layer(option, Letters, order: 1))],
                letterHighlight = [.. places.Select(option => Layer(option, Highlights, order: 2))],
                letterHolder =
                [
                    .. places
                        .Select((_, place) => stage.Each(round => Label(round.Options[place].Choice)))
                        .Select(labels => new LetterStringHolder(labels, labels)),
                ],
            }
        );
        foreach (var round in stage.Rounds)
        {
            // The highlight lit in the round before may be at any place, so all of them go back to
            // 0.
            round.Prepare(() =>
                Array.ForEach(handler.letterHighlight, highlight => highlight.Owner.Picture().Alpha = 0)
            );
            // ansId serves as the index of the highlight, which works because letterHighlight
            // follows the order of the places.
            round
                .Correct.Before.Signal(
                    () => stage.Game.Fade(handler.letterHighlight[stage.Game.ansId].Owner, 1),
                    "light the letter"
                )
                .Effect(Fx.Sparkle, round.Right.Home);
        }

        SpriteResolver Layer(StagedOption option, string category, int order)
        {
            var layer = stage.Prop(
                option.Choice.Picture,
                option.Object.Position - Vector2.UnitY * 0.1f,
                parent: option.Object,
                order: order
            );
            layer.Add(new FadesWith { Leader = option.Object.Picture() });
            return layer.Add(
                new SpriteResolver
                {
                    Library = library,
                    Category = category,
                    Label = Label(option.Choice),
                }
            );
        }
    }

    private static string Label(Choice choice) => $"{choice.Value}";
}

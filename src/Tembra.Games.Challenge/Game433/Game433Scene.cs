/*
 * Stages a rhyming game beside a swan: early rounds send two rhymes to lily pads, then one round
 * asks for three words that rhyme and the last for three that do not. Adapted picks the words for
 * those two from Families, and Build lays out options to match their number. RuleOut then writes
 * into each option which others it excludes, and the controller acts on those lists as the child
 * picks. The options still right at the end of a round are lined up, and their pictures are kept
 * for the closing scene.
 */
using Tembra.Games.Challenge.Sets.PickAndFly;

namespace Tembra.Games.Challenge.Game433;

/// <summary>
/// At the pond, rhyming pictures land on the lily pads beside the swan. At the end she wants longer poems.
/// </summary>
public sealed class Game433Scene() : ChallengeScene(433, Setting.Pond, new RhymingPairs(level: 2))
{
    private const int Family = Game433ChallengeController.FamilyChallenge;
    private const int Pairs = Game433ChallengeController.PairsChallenge;
    private const int Picks = Game433ChallengeController.Picks;
    private const float PickSize = 1.6f;

    private static readonly Vector2[] Pads = [new(-2.6f, -2.65f), new(0.05f, -2.65f)];
    private static readonly Bounds Sky = new(new(-5.1f, -1), new(5.1f, 3.9f));

    public override Sprite Icon => Pictures.Swan;

    protected override Line Story => new("The swan is making up a poem!", "¡El cisne está inventando un poema!");

    /// <summary>
    /// Families with at least three members, one per vowel pattern, so that two similar endings do
    /// not meet in a round. Adapted slices the first six, and the ranges throw if there are fewer.
    /// The list is built anew on each read, so Adapted and FamilyOf rely on the dealer giving the
    /// same families again.
    /// </summary>
    private RhymeFamily[] Families =>
        [
            .. RhymeFamily
                .All(this.OwnDealer())
                .Where(family => family.Members.Length >= Picks)
                .DistinctBy(family => family.Vowels),
        ];

    /// <summary>
    /// The family round takes three words from each of two families and one from a third, which
    /// makes seven options. The pairs round takes two from each of the next three, which makes six.
    /// Build's counts of 7 and 6 must follow if these numbers change.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge switch
        {
            Family => round with
            {
                Question = new("Find three that rhyme with each other.", "Busca tres palabras que rimen entre sí."),
                Explanation = new("All three sound the same at the end.", "Las tres suenan igual al final."),
                Reminder = round.Hint,
                Right = Words(Families[..2], Picks),
                Wrong = Words(Families[2..3], 1),
            },
            Pairs => round with
            {
                Question = new(
                    "Now find three that all sound different at the end.",
                    "Ahora busca tres que no rimen entre sí."
                ),
                Explanation = new("All three sound different at the end.", "Las tres terminan diferente."),
                Reminder = new("That rhymes with one you have picked.", "Esa rima con una que ya elegiste."),
                Right = Words(Families[3..(3 + Picks)], 2),
            },
            _ => round with { Wrong = [.. round.Wrong.Select(Unlike)] },
        };

    protected override void Build(Stage stage)
    {
        var pads = Array.ConvertAll(Pads, pad => stage.Prop(Holders.LilyPad, pad, size: 2.6f, order: -5));
        var swan = stage.Prop(Pictures.Swan, new Vector2(3, -1.9f), size: 2.3f).Animated(Motions.Sway, Motions.Hop);
        var bubbles = new OptionStyle
        {
            On = Holders.Bubble,
            Motion = Motions.Bob,
            FreshEachRound = true,
        };
        // The three styles split the rounds by number without overlap: below 4, exactly 4 and
        // exactly 5.
        stage.Options(bubbles with { Count = 4, Layout = Layout.Row(y: 1.7f), In = round => round.Number < Family });
        stage.Options(bubbles with { Count = 7, Layout = Layout.Grid(4, Sky), In = round => round.Number == Family });
        stage.Options(bubbles with { Count = 6, Layout = Layout.Grid(3, Sky), In = round => round.Number == Pairs });
        var (family, pairs) = (stage.Rounds[Family - 1], stage.Rounds[Pairs - 1]);
        var game = stage.Controller(
            new Game433ChallengeController
            {
                Sparkles = [.. Enumerable.Range(0, Picks).Select(_ => Fx.Sparkle.Create())],
                Opp4JumpTimings = family.JumpTimings(),
                Opp5JumpTimings = pairs.JumpTimings(),
            }
        );

        // The controller's OnWrong requires an Animator on the tapped object and fires this same
        // trigger, so options of the flying rounds need one too.
        var shake = new AnimationSet().OnTrigger(Game433ChallengeController.WrongTrigger, Motions.Wobble);
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            option.Object.Add(new Animator { States = shake });
        // Zip gives the first right option the left pad and the second the right one.
        foreach (var round in stage.Rounds.Take(Family - 1))
        foreach (var (option, pad) in round.Options.Where(option => option.IsRight).Zip(Pads))
            stage.FliesTo(round, option, pad + 0.3f * Vector2.UnitY, size: 1.7f);

        // From then on nothing lands on them.
        foreach (var pad in pads)
            family.Question.Before.Fade(pad, 0);

        // Her first rhymes are read once more at the end, one of them on the lily pads.
        stage.Exhibits(
            stage.Rounds.Take(1..(Family - 1)).Select(round => round.Answers),
            new Vector2(0, 2.6f),
            step: 4.2f
        );
        // The six bubbles stand in two groups of three. Around -2.75 the places -1, 0 and 1 give x
        // = -4.45, -2.75 and -1.05, and the other group mirrors them.
        foreach (var (round, middle) in new[] { (family, -2.75f), (pairs, 2.75f) })
        foreach (var place in Enumerable.Range(0, Picks))
        {
            // Only the child's picks are still right by then.
            var word = stage.Prop(Holders.Bubble, new Vector2(middle + 1.7f * (place - 1), 0.65f), PickSize).Hidden();
            // Which words were picked is unknown while the stage is built, so the picture is set
            // once the round is solved. ElementAt throws if fewer than three options are still
            // right.
            round.Solved.After.Signal(
                () =>
                    word.Picture().Sprite = Holders
                        .Bubble.With(
                            round.Options.Where(option => option.Data.isCorrect).ElementAt(place).Choice.Picture
                        )
                        .Fitted(PickSize, PickSize),
                "remember a pick"
            );
            stage.Ending.Before.Enters(word);
        }
        // The pads were faded out when the family round asked its question, so they must fade in
        // again before the first round's two words enter on them.
        foreach (var (pad, (rhyme, place)) in pads.Zip(stage.Rounds[0].Lesson.Right.Zip(Pads)))
        {
            var word = stage.Prop(rhyme.Picture, place + 0.3f * Vector2.UnitY, size: 1.7f).Hidden();
            stage.Ending.Before.Fade(pad, 1).Enters(word);
        }
        // A pick excludes what does not rhyme with it in the family round, and what does rhyme in
        // the pairs round.
        RuleOut(family, thoseThatRhyme: false);
        RuleOut(pairs, thoseThatRhyme: true);
        family.IsPlayedBy(
            family.Options.Where(option => Rhyme(option, family.Right)),
            mistake: family.Options.First(option => !Rhyme(option, family.Right))
        );
        // DistinctBy keeps the first word of each family, which gives three picks. The mistake is
        // the last word of a family of two, so it is not among them and its partner has ruled it
        // out.
        pairs.IsPlayedBy(
            pairs.Options.DistinctBy(FamilyOf),
            mistake: pairs.Options.Last(option => Rhyme(option, pairs.Right))
        );
        Steps
            .Together([family.Correct.Before, pairs.Correct.Before])
            .Signal(() => game.FadeOptions(option => !option.IsCorrect, 0.3, 0), "clear the others");
        foreach (var round in new[] { family, pairs })
            round.Solved.Before.Signal(() => LineUp(round), "line up the picks");
        // The marks go before the options that carry them fade.
        Steps
            .Together([family.Correct.After, pairs.Correct.After])
            .Signal(game.HighlightOff)
            .Signal(() => game.FadeAllOptions(stage.Effects.fadeSpeed), "clear the options");
        stage.Every(round => round.Correct.Before).Sound(Sounds.Splash).Trigger(swan, Motions.Hop.Name);
    }

    /// <summary>
    /// A fan ends as moon and balloon do, and a hat as a boat does, so that a child may well pair them. Each takes the
    /// other's place.
    /// </summary>
    private static Choice Unlike(Choice word) =>
        word.Value.Equals(Pictures.Fan) ? Choices.Spoken(Pictures.Hat)
        : word.Value.Equals(Pictures.Hat) ? Choices.Spoken(Pictures.Fan)
        : word;

    /// <summary>
    /// Words of one family stay next to each other. Take would quietly return fewer than asked from
    /// a short family, which the filter in Families prevents for up to three.
    /// </summary>
    private static Choice[] Words(RhymeFamily[] families, int each) =>
        [.. families.SelectMany(family => family.Members.Take(each)).Select(word => Choices.Spoken(word))];

    /// <summary>
    /// Places 0, 1 and 2 give x = -2.8, 0 and 2.8. This relies on rivals having been ruled out, or
    /// a fourth right option would land at 5.6.
    /// </summary>
    private static void LineUp(StagedRound round)
    {
        foreach (var (place, pick) in round.Options.Where(option => option.Data.isCorrect).Index())
            pick.Object.MoveTo(new Vector2(2.8f * (place - 1), 1.4f), 0.5);
    }

    /// <summary>
    /// Works for words drawn from Families and throws for others, so it suits the last two rounds
    /// but not the earlier ones.
    /// </summary>
    private RhymeFamily FamilyOf(StagedOption option) =>
        Families.First(family => family.Members.Contains(option.Choice.Value));

    private bool Rhyme(StagedOption one, StagedOption other) => FamilyOf(one) == FamilyOf(other);

    /// <summary>
    /// Fills the list that the controller's RuleOutRivals reads. In the family round a word of the
    /// first family gets four targets: three of the second family and the odd one. In the pairs
    /// round a word gets one, its partner.
    /// </summary>
    private void RuleOut(StagedRound round, bool thoseThatRhyme)
    {
        foreach (var option in round.Options)
            option.Record.targetObjData =
            [
                .. round
                    .Options.Where(other => other != option && Rhyme(option, other) == thoseThatRhyme)
                    .Select(other => new TargetObjData { targetObject = other.Object }),
            ];
    }
}

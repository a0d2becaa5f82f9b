/*
 * Checks the lessons by dealing many rounds and judging each of them, rather than by fixed
 * examples. RoundsOf deals a lesson at its levels in each language with a range of seeds, and
 * PlayedRoundsOf deals it as the games do, with their language, length and number. The theories
 * get lesson type names, and these two methods turn a name back into rounds. Whether answers are
 * right is worked out anew by Marker from the question and the pictures, while Clues reads words
 * out of picture names. Some tests look at the finished rounds of the games instead.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Lessons;

public sealed class LessonTests
{
    /// <summary>
    /// The seed doubles as the number of rounds asked for, so a level in one language is asked for
    /// 1 + 2 + ... + 12 = 78 rounds, in short games as well as long ones.
    /// </summary>
    private const int Seeds = 12;

    /// <summary>All but those that are made for one game, whose words may speak of that game alone.</summary>
    public static TheoryData<string> SharedLessons => [.. Lesson.All.Select(NameOf).Distinct()];

    /// <summary>
    /// Adds the lessons that only games hold. Several levels share one type, so the names are made
    /// distinct and a theory runs once per type.
    /// </summary>
    public static TheoryData<string> EveryLesson =>
        [.. Lesson.All.Concat(Playtester.Games.Select(game => game.Lesson)).Select(NameOf).Distinct()];

    [Theory, MemberData(nameof(SharedLessons))]
    public void No_two_answers_are_alike(string name)
    {
        foreach (var (lesson, language, round) in RoundsOf(name))
        {
            var where = $"{lesson} {lesson.Level}: {round.Question[language]}";
            Choice[] all = [.. round.Right, .. round.Wrong];
            // The two conditions must differ: a drawing lesson offers no wrong answers, and any
            // other lesson must offer at least one.
            Assert.True(round.Right.Count > 0 && round.Wrong.Count > 0 != lesson is DrawingLesson, where);
            Assert.True(
                !round.Wrong.IntersectBy(round.Right.Select(right => right.Value), wrong => wrong.Value).Any(),
                where
            );
            // Values may differ and still look the same to a child, so pictures are compared by
            // name as well, among the right answers too.
            Assert.True(all.DistinctBy(choice => choice.Picture.Name).Count() == all.Length, where);
        }
    }

    /// <summary>
    /// Each choice is marked on its own and the verdict must equal its membership in round.Right,
    /// so both a wrong answer that would fit and a right one that does not will fail. Rounds for
    /// which Marker.For gives null are passed over, so a new lesson without a rule goes unchecked
    /// here.
    /// </summary>
    [Theory, MemberData(nameof(EveryLesson))]
    public void The_right_answers_follow_from_the_question(string name)
    {
        foreach (var (lesson, language, round) in RoundsOf(name).Concat(PlayedRoundsOf(name)))
            if (Marker.For(lesson, language, round) is { } isRight)
                Assert.All(
                    round.Right.Concat(round.Wrong),
                    choice =>
                        Assert.True(
                            isRight(choice) == round.Right.Contains(choice),
                            $"{lesson} {lesson.Level}: {round.Question[language]} {choice.Picture} "
                                + $"after {string.Join(", ", round.Shown)}"
                        )
                );
    }

    /// <summary>
    /// The explanation of a fact is written apart from its answers, so it shows where they are mixed up.
    /// </summary>
    [Theory, MemberData(nameof(EveryLesson))]
    public void What_is_said_of_the_answer_does_not_name_only_wrong_ones(string name) =>
        Assert.All(
            RoundsOf(name).Concat(PlayedRoundsOf(name)),
            dealt =>
            {
                var (_, language, round) = dealt;
                bool IsNamed(Choice choice) => Clues.Names(round.Explanation[language], choice.Value, language);
                // Excuses a wrong answer whose text ends a right one: with "red car" right and
                // "car" wrong, speaking of the red car names both.
                bool IsPartOfRight(Choice wrong) =>
                    round.Right.Any(right => $"{right.Value}".EndsWith($"{wrong.Value}"));
                // An explanation that names no choice at all passes; it fails only if it names a
                // wrong one and no right one.
                Assert.True(
                    round.Right.Any(IsNamed) || !round.Wrong.Any(wrong => IsNamed(wrong) && !IsPartOfRight(wrong)),
                    $"{round.Question[language]} {round.Explanation[language]}"
                );
            }
        );

    [Theory, MemberData(nameof(SharedLessons))]
    public void Every_line_is_a_whole_sentence_that_suits_any_way_of_playing(string name)
    {
        // Takes in each line a round can bring, the naming of each choice included. Many rounds
        // repeat the same lines, so Distinct below keeps the checks few.
        var texts =
            from dealt in RoundsOf(name)
            let round = dealt.Round
            from line in round
                .Right.Concat(round.Wrong)
                .Select(choice => choice.Naming)
                .Concat([dealt.Lesson.Invitation, round.Question, round.Hint, round.Explanation, round.Reminder])
            select (dealt.Language, Text: line.Shown(dealt.Language));

        foreach (var (language, text) in texts.Distinct())
        {
            Assert.Matches(@"^[¿¡]?[\p{Lu}/].*[.?!]$", text);
            // Braces, brackets or a namespace would show that a value was not put into words,
            // since an object without its own ToString prints its type name. Words for one way of
            // playing are barred because a lesson serves games that are tapped and games that are
            // dragged.
            Assert.DoesNotMatch(@"[{}\[\]]|Tembra\.|\b(?i:tap|drag|click|arrastra)\b", text);
            if (language == Language.English)
                continue;
            // Spanish contracts these to "al" and "del". Only a lowercase word after "el" counts,
            // so a name that begins with a capital is let through.
            Assert.DoesNotMatch(@"\b(a|de) el \p{Ll}", text);
            // Spanish opens a question or exclamation with an inverted mark, so both kinds must
            // come equally often.
            Assert.Equal((text.Count('?'), text.Count('!')), (text.Count('¿'), text.Count('¡')));
        }
    }

    /// <summary>"That is a snail. It has strong roots."</summary>
    [Theory, MemberData(nameof(SharedLessons))]
    public void What_follows_a_wrong_answer_is_not_said_of_it(string name) =>
        Assert.All(
            RoundsOf(name).Select(dealt => dealt.Round.Reminder.Shown(dealt.Language)).Distinct(),
            reminder =>
                Assert.DoesNotMatch(
                    @"^(It(?! is (raining|snowing|windy|very))|Its|They|Their|He|She|Has|Es|Son|Tienen?|Necesita|Sirve|Vive|Les?|Sus?)\b",
                    reminder
                )
        );

    /// <summary>
    /// Neither side by side on the stage, nor in a word with a gap, nor once a wrong answer fills it.
    /// </summary>
    [Theory, MemberData(nameof(SharedLessons))]
    public void Letters_spell_no_rude_word(string name)
    {
        foreach (var (lesson, language, round) in RoundsOf(name))
        {
            string[] right = [.. round.Right.Select(LetterOf)],
                wrong = [.. round.Wrong.Select(LetterOf)];
            // Puts the right letters before each wrong one in turn: right "a" with wrong "x" and
            // "y" gives "axy xay". The space keeps two arrangements from forming a word together,
            // and a choice that is no letter becomes a space for the same reason.
            var row = string.Join(
                ' ',
                wrong.Index().Select(at => string.Concat([.. wrong[..at.Index], .. right, .. wrong[at.Index..]]))
            );
            var lettering = round.Shown.Where(picture => picture.Name.StartsWith("text ")).Select(Clues.Text);
            var shown = string.Concat(lettering).Replace('?', '_');
            // A word with a gap is filled with each wrong letter, and its pieces are checked too:
            // "c_t" with "u" gives "cut", "c" and "t". These must equal a rude word as a whole,
            // whereas in the row above it is enough to contain one.
            string[] printed = shown.Contains('_')
                ? [.. wrong.Select(letter => shown.Replace("_", letter)), .. shown.Split('_')]
                : [];
            Assert.DoesNotContain(
                RudeWords.In(language),
                word =>
                    row.Contains(word, StringComparison.OrdinalIgnoreCase)
                    || printed.Contains(word, StringComparer.OrdinalIgnoreCase)
            );
        }

        static string LetterOf(Choice choice) => choice.Value is char letter ? $"{letter}" : " ";
    }

    /// <summary>Many families call both "be".</summary>
    [Fact]
    public void Spanish_b_and_v_are_no_wrong_answers_for_each_other() =>
        Assert.DoesNotContain(
            RoundsOf(nameof(LetterNames)).Where(dealt => dealt.Language == Language.Spanish),
            dealt =>
                dealt.Round.Right[0].Value is 'b' or 'v' && dealt.Round.Wrong.Any(wrong => wrong.Value is 'b' or 'v')
        );

    /// <summary>Many games keep what was found in view, one beside the other.</summary>
    [Fact]
    public void Letters_that_gather_from_round_to_round_spell_no_rude_word() =>
        Assert.Empty(
            from game in Playtester.Games
            let gathered = string.Concat(
                game.Rounds.Select(round => round.Right is [{ Value: char letter }] ? letter : ' ')
            )
            from word in RudeWords.In(game.Language)
            where gathered.Contains(word, StringComparison.OrdinalIgnoreCase)
            select $"{game.Name}: {gathered}"
        );

    /// <summary>
    /// The same seed must give the same pictures in the same order. Within one deal the numbers of
    /// shown pictures and right answers must not change, as a game has one layout for its rounds,
    /// and the first right answer must vary at least once in six rounds.
    /// </summary>
    [Fact]
    public void A_game_always_gets_the_same_rounds_with_the_same_layout_and_not_one_answer_throughout() =>
        Assert.All(
            Lesson.All,
            lesson =>
            {
                var (rounds, again) = (lesson.Rounds(Language.Spanish, 6, 7), lesson.Rounds(Language.Spanish, 6, 7));
                Assert.Equal(rounds.Select(Pictures), again.Select(Pictures));
                Assert.Single(rounds.DistinctBy(round => (round.Shown.Count, round.Right.Count)));
                Assert.True(rounds.DistinctBy(round => round.Right[0].Picture.Name).Count() >= 2);
            }
        );

    /// <summary>These games keep what was found in view.</summary>
    [Theory, InlineData("GP_Game_112", 2), InlineData("GP_Game_162", 2), InlineData("Game_162", 3)]
    public void What_has_been_put_away_is_not_offered_again(string name, int wrongAnswers)
    {
        HashSet<object> putAway = [];
        foreach (var round in Playtester.Games.Single(game => game.Name == name).Rounds)
        {
            // Only the leading wrong answers are held to this, as many as the test data says. The
            // check comes before this round's right answers are added, so a round is measured
            // against earlier ones alone.
            Assert.DoesNotContain(round.Wrong.Take(wrongAnswers), wrong => putAway.Contains(wrong.Value));
            putAway.UnionWith(round.Right.Select(right => right.Value));
        }
    }

    /// <summary>A child would think that the first answer was wrong.</summary>
    [Theory, InlineData("EE_Game_001"), InlineData("EE_Game_1018"), InlineData("Game_087")]
    public void No_question_is_asked_again_of_the_same_pictures(string scene)
    {
        var rounds = Playtester.Find(scene).Rounds;
        // Each round is compared only with those before it, so each pair is looked at once and the
        // first round has nothing to match.
        Assert.All(
            rounds.Index(),
            round => Assert.DoesNotContain(rounds.Take(round.Index), earlier => round.Item.LikenessTo(earlier) > 0)
        );
    }

    [Fact]
    public void What_comes_before_a_lesson_is_for_no_older_children() =>
        Assert.Empty(
            from lesson in Lesson.All
            from earlier in lesson.After
            where earlier.Months > lesson.Months
            select $"{earlier.GetType().Name} {earlier.Level} before {lesson.GetType().Name} {lesson.Level}"
        );

    /// <summary>
    /// Keeps the order of the pictures, so that two deals count as equal only if their choices also
    /// come in the same order.
    /// </summary>
    private static string Pictures(Round round) =>
        string.Join(", ", round.Shown.Concat(round.Right.Concat(round.Wrong).Select(choice => choice.Picture)));

    /// <summary>
    /// The seed is passed both as the number of rounds and as the seed. A name that no shared
    /// lesson bears yields nothing, which is how lessons made for one game pass through here to
    /// PlayedRoundsOf.
    /// </summary>
    private static IEnumerable<(Lesson Lesson, Language Language, Round Round)> RoundsOf(string name) =>
        from lesson in Lesson.All
        where NameOf(lesson) == name
        from language in Enum.GetValues<Language>()
        from seed in Enumerable.Range(1, Seeds)
        from round in lesson.Rounds(language, seed, seed)
        select (lesson, language, round);

    /// <summary>With the subjects that games give a lesson, but without what a game makes of a round.</summary>
    private static IEnumerable<(Lesson Lesson, Language Language, Round Round)> PlayedRoundsOf(string name) =>
        from game in Playtester.Games
        where NameOf(game.Lesson) == name
        from round in game.Lesson.Rounds(game.Language, game.Rounds.Count, game.Number)
        select (game.Lesson, game.Language, round);

    private static string NameOf(Lesson lesson) => lesson.GetType().Name;
}

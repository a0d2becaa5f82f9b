using System.Globalization;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Children;

/// <summary>The fields with which a child is added or edited.</summary>
internal sealed class ChildForm : Column
{
    public const string DateFormat = "yyyy-MM-dd";
    public const int English = 1;
    public const int Spanish = 2;

    /// <summary>A shorter list of grades is not in the order that the age rule counts on.</summary>
    private const int FewestGradesByAge = 4;

    private readonly NameBox firstName_if = new();
    private readonly NameBox lastName_if = new() { IsLastName = true };
    private readonly BirthDatePicker dob_dp = new() { Placeholder = "Choose a date" };
    private readonly ListBox<Grades> grade_dd = new(grade => grade.name);
    private readonly RadioButton englishlanguage = new("English");
    private readonly RadioButton spanishLanguage = new("Spanish");
    private readonly ChoiceRow languagePick_tg = new() { AlignSelf = Align.Start };
    private readonly FormField[] names;
    private readonly FormField born;
    private readonly Teacher account;
    private string filled = "";
    private bool hadBirthDate;
    private int filledGrade;

    /// <summary>The grade follows the date of birth only until somebody has chosen another.</summary>
    private bool isGradeChosen;

    public ChildForm(Teacher account)
    {
        this.account = account;
        // Whoever moves one child elsewhere goes on with the others.
        Place = new ClassPicker(account.getClassroomForSchool) { LeadsOtherPages = false };
        names = [new("First name", firstName_if), new("Last name", lastName_if)];
        born = new("Date of birth", dob_dp);
        grade_dd.Changed = _ => isGradeChosen = true;
        languagePick_tg.Choices = [englishlanguage, spanishLanguage];
        dob_dp.DayChosen = SetGradeByAge;
        Gap = Space.Medium;
        Children =
        [
            Layout.Pair(names),
            Place.Fields(),
            Layout.Pair(born, new FormField("Grade", grade_dd)),
            new FormField("Language of the games", languagePick_tg),
        ];
    }

    public ClassPicker Place { get; }

    /// <summary>Whether it would save anything else than it was filled with.</summary>
    public bool HasChanges => Values != filled;

    /// <summary>Runs when Enter is pressed in a name.</summary>
    public Action Submitted
    {
        set => firstName_if.Submitted = lastName_if.Submitted = value;
    }

    public Control FirstField => firstName_if.Interactable ? firstName_if : languagePick_tg;

    /// <summary>A child of whom no more is known than the form has.</summary>
    public Child Typed => AddFormDataToSavingChild(new Child());

    private string Values => Json.Serialize(Typed);

    public static DateTime? BirthDateOf(Child child) =>
        DateTime.TryParseExact(
            child.birth_date,
            DateFormat,
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out var date
        )
            ? date
            : null;

    /// <summary>
    /// A child who is new starts in the grade of their age. One on record may be in that of an earlier age.
    /// </summary>
    public void Fill(Child child)
    {
        Show(child);
        isGradeChosen = false;
        if (child.id < 1 && dob_dp.Date is { } born)
            SetGradeByAge(born);

        (filled, filledGrade, hadBirthDate) = (Values, grade_dd.Value, dob_dp.Date is not null);
    }

    /// <summary>Puts a child's values into the fields as if they had been typed there.</summary>
    public void Show(Child child)
    {
        (firstName_if.Text, lastName_if.Text, dob_dp.Date) = (child.first_name, child.last_name, BirthDateOf(child));
        var schoolId = account.getClassroom(child.classroom_id)?.class_school_id ?? child.school_id;
        Place.Offer(account.getAllSchoolsWithClassNochild(showEmptySchools: false), schoolId, child.classroom_id);
        grade_dd.Offer(dataController.masterChildFormCollection?.grades ?? [], grade => grade.id == child.grade);
        isGradeChosen = grade_dd.Value != filledGrade && dob_dp.Date is { } born && grade_dd.Value != GradeByAge(born);
        languagePick_tg.currentIndex = child.user_language == English ? 0 : 1;
    }

    /// <summary>Leaves only the language to be changed.</summary>
    public void SetInputFeildInteractivity(bool isRosterUser)
    {
        firstName_if.Interactable = lastName_if.Interactable = dob_dp.Interactable = !isRosterUser;
        Place.schoolDropDown.IsLocked = Place.classDropDown.IsLocked = grade_dd.IsLocked = isRosterUser;
    }

    /// <param name="button">The word with which the adult dismisses the complaint.</param>
    public bool Check(string button)
    {
        if (Prompts.RefuseBlank(names, "All fields are required", button: button))
            return false;
        if (hadBirthDate && dob_dp.Date is null)
            Prompts.Refuse(born, "Please choose the date of birth.", button: button);
        else if (dob_dp.Interactable && dob_dp.Date > Clock.Now.Date)
            Prompts.Refuse(born, "The date of birth is still to come.", button: button);
        else
            return true;
        return false;
    }

    /// <summary>What the form has no value for stays as the record has it.</summary>
    public Child AddFormDataToSavingChild(Child savingChild)
    {
        (savingChild.first_name, savingChild.last_name) = (firstName_if.Text.Collapsed(), lastName_if.Text.Collapsed());
        savingChild.birth_date =
            dob_dp.Date?.ToString(DateFormat, CultureInfo.InvariantCulture) ?? savingChild.birth_date;
        savingChild.grade = grade_dd.Chosen?.id ?? savingChild.grade;
        savingChild.classroom_id = Place.Class?.classroom_id ?? 0;
        savingChild.school_id = Place.School?.school_id ?? 0;
        savingChild.user_language = GetSelectedLanguage();
        return savingChild;
    }

    private void SetGradeByAge(DateTime born)
    {
        if (!isGradeChosen && grade_dd.Options.Count >= FewestGradesByAge)
            grade_dd.SetWithoutNotify(GradeByAge(born));
    }

    /// <summary>Its place in the list, of which older children get the last.</summary>
    private int GradeByAge(DateTime born) =>
        Math.Min(CommonUtils.GetGradeValueIndexFromApi(born), grade_dd.Options.Count - 1);

    private int GetSelectedLanguage() => englishlanguage.IsOn ? English : Spanish;
}

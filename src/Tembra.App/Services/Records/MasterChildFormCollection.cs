namespace Tembra.App.Services.Records;

/// <summary>The choice lists of the child form.</summary>
public sealed class MasterChildFormCollection
{
    public List<Gender> genders = [];
    public List<Ethnicity> ethnicities = [];
    public List<MainEthnicity> mainEthnicities = [];
    public List<IEP_IFSP> IEP_IFSPs = [];
    public List<Grades> grades = [];
}

/// <summary>One entry of a form's choice list.</summary>
public abstract class FormChoice
{
    public int id;
    public string name = "";
}

public sealed class Gender : FormChoice;

public sealed class Ethnicity : FormChoice;

public sealed class MainEthnicity : FormChoice;

public sealed class IEP_IFSP : FormChoice;

public sealed class Grades : FormChoice;
